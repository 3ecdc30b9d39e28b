/*
 * Shows two signs at the top of the sheet: the state of the payment and its amount. StateSign
 * reads the state from the line's suggestion and match, while the amount sign takes its invoices
 * from matchDecision. The kind changes just the words under the state.
 */
import { Sign, Signs } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { stampDate } from '../../data/values/dates'
import { payerShortName } from '../../data/views/bank/payers'
import { matchDecision } from '../../data/views/bank/suggestions'
import { invoiceNumbers } from '../../data/views/invoices/invoice-numbers'
import { paymentsWords } from '../payments.i18n'
import type { SheetPartProps } from './sheet-part-props'

/** Where the payment stands, and how much it is. */
export function SheetSigns(part: SheetPartProps) {
  const { t, format } = useTexts(paymentsWords)
  const { line, world } = part
  const payer = payerShortName(line.counterparty)
  // With invoices the amount is signed with the payer and their numbers. With an empty list it
  // names the payer alone, so the sentence doesn't end in an empty list.
  const ids = matchDecision(world, line).invoices.map((invoice) => invoice.id)
  return (
    <Signs>
      <StateSign {...part} />
      <Sign
        sm
        amount
        s="none"
        word={format.money(line.amountCents)}
        by={
          ids.length > 0
            ? t('signAmountBy', { payer, numbers: format.list(invoiceNumbers(world, ids)) })
            : t('signAmountFrom', { payer })
        }
      />
    </Signs>
  )
}

/**
 * Tests suggestion first, then match, so a line that had both would show as a suggestion. A line
 * with neither counts as dismissed. The later steps rely on this order, since match is read
 * without a check from there on.
 */
function StateSign({ kind, line: { suggestion, match, counterparty, date }, world }: SheetPartProps) {
  const { t, format } = useTexts(paymentsWords)
  if (suggestion) {
    const from = t('signAmountSplit', { payer: payerShortName(counterparty), date: format.date(date) })
    // A match says that it is waiting, a split names payer and date instead.
    return <Sign sm s="sug" word={t('signSuggestion')} by={kind === 'match' ? t('signWaiting') : from} />
  }
  if (!match) {
    const today = format.date(stampDate(world.now), 'numeric')
    return <Sign sm s="none" word={t('signDismissed')} by={t('signDismissedBy', { date: today })} />
  }
  // match.at is a point in time. stampDate takes the day from it for format.date, and the time is
  // formatted separately.
  const day = stampDate(match.at)
  const time = format.time(match.at)
  // A match names the person who stamped, and the name stays undefined if that person isn't found.
  // A split gives the number of invoices, which is undefined when the match has no invoiceIds.
  const by =
    kind === 'match'
      ? t('signBy', { name: world.people.get(match.by)?.name, date: format.date(day, 'numeric'), time })
      : t('signSplitBy', { n: match.invoiceIds?.length, date: format.date(day), time })
  return <Sign sm s="sign" word={t('signMatched')} by={by} />
}
