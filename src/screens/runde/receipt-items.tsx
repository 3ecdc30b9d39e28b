/*
 * Asks the two questions of the round that concern receipts: which category one belongs to, and
 * whether a document that came in is the one an expense lacks. Both fill the same frame and pass
 * round and choices through untouched, so these components decide on words and rows, while the
 * effect of an answer is settled in round-choices. Where the document has a slip, it is drawn at
 * the side.
 */
import { Band, Link, type RoundState, Row, useWords } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import type { Receipt, ReceiptDocument } from '../../data/records/receipts'
import type { World } from '../../data/records/world'
import { monthOf } from '../../data/values/dates'
import { accountEntry } from '../../data/views/receipts/account'
import { candidateFit, categoryBand } from '../../data/views/receipts/reading'
import { ReceiptSlip } from '../../receipts/receipt-slip'
import { categoryName } from '../../receipts/receipt-texts'
import { receiptsWords } from '../../receipts/receipts.i18n'
import { roundWords } from './round.i18n'
import type { RoundChoices } from './round-choices'
import { RoundItemFrame } from './round-item-frame'

interface ReceiptItemProps {
  readonly receipt: Receipt
  readonly world: World
  readonly round: RoundState
  readonly choices: RoundChoices
}

/** A receipt that was read and only lacks its category. */
export function RoundCategoryItem({ receipt, world, ...answers }: ReceiptItemProps) {
  const { t, format } = useTexts(roundWords)
  const r = useWords(receiptsWords)
  // Called before the return below, since the hooks inside it must run on each render, with or
  // without a document.
  const note = useCategoryNote(receipt)
  const { document, supplier, categorySuggestion: suggested } = receipt
  // Title, date and amount come from the document, so there is no question to draw without it.
  if (!document) return null
  const { kindOfDocument, date, grossCents } = document
  // The name serves as the title of the first row and as the label of the ok answer, so the button
  // names the category it confirms. Without a name, the label falls back to general words.
  const first = categoryName(world, format, suggested?.category)
  // The stop answer confirms this second category and bears its name. Without a second one the row
  // is left out and the label is general; roundChoices then gives no stop answer either.
  const second = categoryName(world, format, suggested?.second)
  return (
    <RoundItemFrame
      {...answers}
      title={t(kindOfDocument === 'receipt' ? 'catTitleReceipt' : 'catTitle')}
      sub={t('catSub', { kind: r(`kind_${kindOfDocument}`), date: format.date(date), supplier })}
      number={format.money(grossCents)}
      rows={
        suggested && (
          <>
            <Row
              s="sug"
              title={first}
              meta={t('catFirst')}
              state={t('catSuggestion')}
              val={<Band b={categoryBand(suggested)} />}
            />
            {second && <Row s="none" title={second} meta={t('catSecond')} val={<Band b={1} />} />}
          </>
        )
      }
      note={note}
      ok={first || t('catOk')}
      stop={second || t('catStop')}
      side={hasSlip(document) && <ReceiptSlip document={document} label={r('imageLabel')} />}
    />
  )
}

/**
 * Picks the note from what is uncertain: no suggestion at all, a suggestion with a date read in
 * one way, or one whose date could be read in two ways.
 */
function useCategoryNote({ categorySuggestion, document, month }: Receipt): string {
  const { t, format } = useTexts(roundWords)
  if (!categorySuggestion) return t('catNone')
  const read = document?.fields.date
  // Only a date with a second reading is worth a doubt. Without one, or without a document, the
  // plain note will do.
  if (!read?.alternative) return t('catNote')
  const weak = t('catNoteWeak', { a: format.date(read.value), b: format.date(read.alternative) })
  // Tells whether the doubt matters for the month. If the date may be the 3rd or the 8th of the
  // receipt's month, both readings stay in it and a sentence saying so is added. If one falls into
  // the next month, only the doubt is shown.
  const isSame = monthOf(read.value) === month && monthOf(read.alternative) === month
  return isSame ? `${weak} ${t('catNoteSameMonth', { month: format.monthName(month) })}` : weak
}

/**
 * Takes undefined too, so callers can pass a document that may be absent. An empty slip counts as
 * none, and the false that results draws nothing at the side.
 */
const hasSlip = (document: ReceiptDocument | undefined): boolean => document !== undefined && document.slip.length > 0

/** An expense on the account whose receipt may have come in meanwhile. */
export function RoundMissingItem({ receipt, world, ...answers }: ReceiptItemProps) {
  const { t, format } = useTexts(roundWords)
  const r = useWords(receiptsWords)
  // An expense without a booked amount counts as 0. The frame shows the amount as it is and the
  // row shows it negated: 4500 cents in the head are -4500 in the row, as money that left the
  // account.
  const { supplier, bookedCents = 0, candidate } = receipt
  // There may be no entry on the account. The date is then undefined, which picks the undated
  // subtitle and leaves the state of the row empty.
  const entry = accountEntry(world, receipt)
  const date = entry && format.date(entry.date)
  return (
    <RoundItemFrame
      {...answers}
      title={t('missTitle')}
      sub={date ? t('missSub', { date, supplier }) : t('missSubUndated', { supplier })}
      number={format.money(bookedCents)}
      rows={
        <>
          <Row
            s="stop"
            title={t('missRow')}
            meta={t('missRowMeta')}
            state={date && t('missRowState', { date })}
            val={format.moneySigned(-bookedCents)}
          />
          {candidate && <CandidateRow receipt={receipt} world={world} candidate={candidate} />}
        </>
      }
      note={
        candidate ? undefined : (
          <>
            {t('missNone')} <Link to={`/belege?id=${receipt.id}`}>{r('byHand')}</Link>
          </>
        )
      }
      binds
      ok={t('missOk')}
      stop={t('missStop')}
      side={candidate && hasSlip(candidate) && <ReceiptSlip document={candidate} label={r('imageLabel')} />}
    />
  )
}

/**
 * The candidate is passed separately, already checked, because on the receipt itself it may be
 * absent.
 */
interface CandidateRowProps extends Pick<ReceiptItemProps, 'receipt' | 'world'> {
  readonly candidate: ReceiptDocument
}

function CandidateRow({ receipt, world, candidate }: CandidateRowProps) {
  const { t, format } = useTexts(roundWords)
  const r = useWords(receiptsWords)
  // A candidate that is alike needs only the date it was received. Otherwise the row also spells
  // out its number and gross amount, so that the reader can compare them with the expense. The
  // band is shown either way.
  const { isAlike, band } = candidateFit(world, receipt, candidate)
  const { documentNumber: number, receivedOn, grossCents } = candidate
  const date = format.date(receivedOn)
  return (
    <Row
      s="sug"
      title={t('missCandidate', { number })}
      meta={
        isAlike
          ? t('missCandidateMeta', { date })
          : `${r('inboxSrcOther', { date, number, gross: format.money(grossCents) })}.`
      }
      state={t('missCandidateState')}
      val={<Band b={band} />}
    />
  )
}
