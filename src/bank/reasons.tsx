/*
 * Turns the reasons behind a suggestion into plates and adds a note on how sure it is. The reasons
 * come from suggestionReasons as plain facts, a kind with its numbers or names. reasonText puts
 * each into words, and ReasonPlates lays the result over a Plate together with the state of the
 * reason. The same plates serve the pane and the sheet, which pass their own label.
 */
import { Plate, Plates, type Translator } from '@kavold/ui'
import { type Format, useTexts } from '../blocks/format'
import type { SuggestionReason } from '../data/records/bank'
import { reasonTally, suggestionReasons } from '../data/views/bank/suggestions'
import type { BankLineProps } from './bank-line-props'
import { paymentsWords } from './payments.i18n'

/**
 * Typed by the English words, so a key that is missing there fails when types are checked.
 */
export type PaymentsTranslator = Translator<(typeof paymentsWords)['en']>

/**
 * The names match the props of Plate, because ReasonPlates spreads this object straight into it.
 * The state here is text, while the plate's look comes from the state of the reason.
 */
interface ReasonText {
  readonly title: string
  readonly src: string
  readonly state: string
}

/**
 * Taking kind and facts apart in the parameter still lets each case narrow facts to its own shape.
 * There is no default, so under strict null checks a new kind without a case is a type error.
 */
function reasonText({ kind, facts }: SuggestionReason, t: PaymentsTranslator, format: Format): ReasonText {
  switch (kind) {
    case 'amount': {
      // Without fits the amount counts as fitting one invoice. From 2 on, the text says how many
      // it fits, since the amount alone then doesn't settle which one is meant.
      const { cents, fits = 1 } = facts
      const amount = format.money(cents)
      const src = fits > 1 ? t('reasonAmountFits', { amount, n: fits }) : t('reasonAmountSrc', { amount })
      return { title: t('reasonAmount'), src, state: t('reasonAmountState') }
    }
    case 'reference':
      return { title: t('reasonReference'), src: t('reasonReferenceSrc', facts), state: t('reasonReferenceState') }
    case 'payer':
      return { title: t('reasonPayer'), src: t('reasonPayerSrc', facts), state: t('reasonPayerKnown') }
    case 'sum': {
      const src = t('reasonSumSrc', { n: facts.n, amount: format.money(facts.cents) })
      return { title: t('reasonSum'), src, state: t('reasonSumState') }
    }
    case 'partial': {
      const { paid, due, missing } = facts
      // A negative missing means too much was paid, and the sign is turned for the text. With
      // missing at -500 it says 500 cents over, with 1200 it says 1200 cents missing.
      const state =
        missing < 0
          ? t('reasonOverState', { over: format.money(-missing) })
          : t('reasonPartialState', { missing: format.money(missing) })
      const src = t('reasonPartialSrc', { paid: format.money(paid), due: format.money(due) })
      return { title: t('reasonPartial'), src, state }
    }
    case 'oldest':
      return { title: t('reasonOldest'), src: t('reasonOldestSrc'), state: t('suggestion') }
    case 'prepayment': {
      // The job may be absent. The guard keeps format.text from being called without one and
      // passes the empty value on to the sentence.
      const src = t('reasonPrepaymentSrc', { job: facts.job && format.text(facts.job) })
      return { title: t('reasonPrepayment'), src, state: t('reasonPrepaymentState') }
    }
    case 'category':
      return { title: t('reasonCategory'), src: format.text(facts.name), state: t('suggestion') }
    case 'inbox':
      return { title: t('reasonInbox'), src: format.text(facts.text), state: t('suggestion') }
  }
}

/** Why a suggestion was made: facts that a person can check on the spot. */
export function ReasonPlates({ line, world, label }: BankLineProps & { readonly label: string }) {
  const { t, format } = useTexts(paymentsWords)
  // Reasons of the same kind can occur twice, so the place in the list is part of the key.
  return (
    <Plates reasons label={label}>
      {suggestionReasons(world, line).map((reason, place) => (
        <Plate key={`${reason.kind}-${place}`} s={reason.state} {...reasonText(reason, t, format)} />
      ))}
    </Plates>
  )
}

/** How sure the suggestion is, and that nothing but rules made it. */
export function RuleNote({ line, world }: BankLineProps) {
  const { t, format } = useTexts(paymentsWords)
  // A line without a suggestion has no band to name, so the note is left out altogether.
  if (!line.suggestion) return null
  const band = t(`band_${line.suggestion.band}`)
  // The cost is a fixed 0, run through format.money so that it reads like other amounts in the
  // person's language.
  return <p className="small muted">{t('ruleNote', { cost: format.money(0), band, ...reasonTally(world, line) })}</p>
}
