/*
 * Draws the imprint on a matched bank line: who matched it, when, and to what. MatchStamp takes
 * person, time and code from the match, while useWhatWasMatched turns the kind of match into a
 * phrase. Invoices, jobs and people are found by id in the world that is passed in.
 */
import { StampImprint } from '@kavold/ui'
import { codeMark, renderCodes } from '../blocks/codes'
import { useTexts } from '../blocks/format'
import type { BankLine, BankMatch } from '../data/records/bank'
import type { World } from '../data/records/world'
import { stampDate } from '../data/values/dates'
import { invoiceNumbers } from '../data/views/invoices/invoice-numbers'
import type { BankLineProps } from './bank-line-props'
import { paymentsWords } from './payments.i18n'

interface MatchStampProps extends BankLineProps {
  readonly match: BankMatch
  readonly landing?: boolean
}

/** The proof that a person matched the line, and to what. */
export function MatchStamp({ line, match, world, landing }: MatchStampProps) {
  const { t, format } = useTexts(paymentsWords)
  const { kind, by, at, code = '' } = match
  const what = useWhatWasMatched(line, match, world)
  // The code stays out of the translated sentence: a mark with index 0 holds its place, and
  // renderCodes gets the code itself as the first entry of its list.
  return (
    <StampImprint
      seal={t(kind === 'prepayment' ? 'prepaySeal' : 'matchedSeal')}
      name={t('matchedWho', { name: world.people.get(by)?.name, firm: world.workspace.name })}
      detail={t('matchedDetail', { date: format.date(stampDate(at), 'numeric'), time: format.time(at) })}
      code={renderCodes(t('matchedCode', { code: codeMark(0), what }), [code])}
      landing={landing}
    />
  )
}

/**
 * A hook, because it reads the texts itself, so it has to be called on every render and not behind
 * a condition.
 */
function useWhatWasMatched(line: BankLine, { kind, invoiceIds = [], jobId }: BankMatch, world: World): string {
  const { t, format } = useTexts(paymentsWords)
  const numbers = format.list(invoiceNumbers(world, invoiceIds))
  switch (kind) {
    case 'split':
      return t('matchedWhatSplit', { numbers, n: invoiceIds.length })
    case 'partial':
      return t('matchedWhatPart', { numbers, amount: format.money(line.amountCents) })
    // The amount given up is read from the first invoice. Without such an invoice, or without a
    // payment on it, the phrase shows a difference of 0.
    case 'smallAmount': {
      const paid = world.invoices.get(invoiceIds[0])?.paid
      return t('matchedWhatSmall', { numbers, diff: format.money(paid?.differenceCents ?? 0) })
    }
    case 'prepayment': {
      const job = world.jobs.get(jobId)
      return job ? t('matchedWhatPrepay', { job: format.text(job.title) }) : t('prepayJobGone')
    }
    // Any other kind is told by its invoice numbers alone.
    default:
      return numbers
  }
}
