/*
 * Renders up to four plates, one for each comparison made with the receipt: a doubtful date, the
 * sum, the account entry and the suggested category. Each check works out its own result and
 * yields nothing where it has nothing to compare. The plates only inform; no command runs from
 * here.
 */
import { Band, Plate, Plates, useWords } from '@kavold/ui'
import { useTexts } from '../blocks/format'
import type { Receipt, ReceiptDocument } from '../data/records/receipts'
import type { World } from '../data/records/world'
import { accountEntry } from '../data/views/receipts/account'
import { addsUp, categoryBand } from '../data/views/receipts/reading'
import { categoryName } from './receipt-texts'
import { receiptsWords } from './receipts.i18n'

interface ReceiptChecksProps {
  readonly receipt: Receipt
  readonly world: World
}

/** What the code found when it held the receipt against itself, the account and the rules. */
export function ReceiptChecks({ receipt, world }: ReceiptChecksProps) {
  const t = useWords(receiptsWords)
  const { document, categorySuggestion } = receipt
  // Past this line the checks can rely on a document, which `CheckProps` requires.
  if (!document) return null
  return (
    <Plates label={t('platesLabel')}>
      <DateCheck receipt={receipt} world={world} document={document} />
      <SumCheck document={document} />
      <AccountCheck receipt={receipt} world={world} document={document} />
      {categorySuggestion && <CategoryCheck world={world} suggestion={categorySuggestion} />}
    </Plates>
  )
}

interface CheckProps extends ReceiptChecksProps {
  readonly document: ReceiptDocument
}

/** Only where two days could be read. */
function DateCheck({ receipt, world, document }: CheckProps) {
  const { t, format } = useTexts(receiptsWords)
  // Both readings are shown side by side. The date of the account entry, if there is one, is given
  // as a hint for deciding between them, but none is picked here.
  const { value, alternative } = document.fields.date
  if (alternative === undefined) return null
  const entry = accountEntry(world, receipt)
  return (
    <Plate
      s="wait"
      title={t('checkDate', { a: format.date(value), b: format.date(alternative) })}
      src={entry ? t('checkDateSrc', { date: format.date(entry.date) }) : t('checkDateSrcNone')}
      state={t('checkDateState')}
    />
  )
}

function SumCheck({ document }: Pick<CheckProps, 'document'>) {
  const { t, format } = useTexts(receiptsWords)
  const { money } = format
  // A sum that doesn't add up gets 'stop', while a difference from the account gets only 'wait'.
  const isRight = addsUp(document)
  return (
    <Plate
      s={isRight ? 'ok' : 'stop'}
      title={t('checkSum')}
      src={t('checkSumSrc', { net: money(document.netCents), vat: money(document.vatCents) })}
      state={t(isRight ? 'checkSumOk' : 'checkSumBad')}
    />
  )
}

function AccountCheck({ receipt, world, document }: CheckProps) {
  const { t, format } = useTexts(receiptsWords)
  const entry = accountEntry(world, receipt)
  if (!entry) return null
  // The entry carries a sign and the gross amount is compared without one: an entry of -11,900
  // fits a gross of 11,900. The match is exact, so a single cent of difference counts as off.
  const fits = Math.abs(entry.amountCents) === document.grossCents
  return (
    <Plate
      s={fits ? 'ok' : 'wait'}
      title={t('checkBooking')}
      src={t('checkBookingSrc', { amount: format.moneySigned(entry.amountCents), date: format.date(entry.date) })}
      state={t(fits ? 'checkBookingOk' : 'checkBookingOff')}
    />
  )
}

interface CategoryCheckProps {
  readonly world: World
  /**
   * `NonNullable` takes the absent case out of the type, as the caller renders this check only
   * with a suggestion.
   */
  readonly suggestion: NonNullable<Receipt['categorySuggestion']>
}

function CategoryCheck({ world, suggestion }: CategoryCheckProps) {
  const { t, format } = useTexts(receiptsWords)
  // Counts all categories of the world, to tell among how many the suggestion was picked.
  const n = world.categories.size
  // The runner-up may have no name to show; the sentence then does without it.
  const second = categoryName(world, format, suggestion.second)
  return (
    <Plate
      s="sug"
      title={t('checkCategory', { name: categoryName(world, format, suggestion.category) })}
      src={second ? t('checkCategorySrc', { n, second }) : t('checkCategorySrcOne', { n })}
      state={
        <>
          {t('suggestion')} <Band b={categoryBand(suggestion)} />
        </>
      }
    />
  )
}
