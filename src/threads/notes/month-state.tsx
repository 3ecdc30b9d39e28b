/*
 * Shows how far a month is from its close, read afresh from the records on each render. With open
 * items, openText names the counts and FoundRecords links to the two findings that need a
 * decision; without any, closedKey picks a single sentence. The button for the round depends on
 * open items, while the adviser draft depends on whether the thread still waits for a reply. The
 * note passes no answer to its frame, so the quick replies stay.
 */
import { Attachment, Button } from '@kavold/ui'
import { fillFigures } from '../../blocks/figures'
import { type Format, useTexts } from '../../blocks/format'
import type { BankLine } from '../../data/records/bank'
import type { Month } from '../../data/records/months'
import type { World } from '../../data/records/world'
import type { MonthId } from '../../data/values/dates'
import { waitingLinesOf } from '../../data/views/bank/bank'
import { payerShortName } from '../../data/views/bank/payers'
import { type MonthState, monthState } from '../../data/views/months/months'
import { expenseWithCandidate } from '../../data/views/receipts/receipts'
import { proposesReply } from '../../data/views/threads/threads'
import { type ConversationTranslator, conversationWords } from '../conversation.i18n'
import { DraftButton } from './draft-button'
import { NoteFrame, type NoteProps } from './note-frame'

/** Says what a month still needs before its close, and what only a person can decide. */
export function MonthStateNote({ world, thread, entry, refs: { month = '' } }: NoteProps) {
  const { t, format } = useTexts(conversationWords)
  const state = monthState(world, month)
  if (!state) return null
  // Looked up once and used for both text and attachments, so the records named are the ones
  // linked.
  const found = findings(world, month)
  const isOpen = state.openItems > 0
  return (
    <NoteFrame
      entry={entry}
      text={isOpen ? openText(state, found, t, format) : t(closedKey(world.months.get(month)))}
      attachments={isOpen && (found.expense || found.line) && <FoundRecords {...found} />}
      quick={
        <>
          {isOpen && (
            <Button sm to="/runde">
              {t('quickRound')}
            </Button>
          )}
          {proposesReply(world, thread, entry) && (
            <DraftButton world={world} threadId={thread.id} draft={{ kind: 'adviser', about: month }} kind="quiet">
              {t('quickAdviserDraft')}
            </DraftButton>
          )}
        </>
      }
    />
  )
}

/**
 * Handed over outranks closed. noteMonthNothing covers a month that has no open items but isn't
 * closed, and also one without a record.
 */
function closedKey(month: Month | undefined) {
  if (month?.handedOver) return 'noteMonthHanded'
  return month?.state === 'closed' ? 'noteMonthClosed' : 'noteMonthNothing'
}

/** The first expense whose receipt may have come, and the first bank line that nothing explains. */
const findings = (world: World, month: MonthId) => ({
  expense: expenseWithCandidate(world, month),
  line: waitingLinesOf(world, month).find(({ state }) => state === 'unknown'),
})

/**
 * Taken from the function itself, so a change to what findings returns reaches openText and
 * FoundRecords at compile time.
 */
type Findings = ReturnType<typeof findings>

/** Only what is open is named, each with its number. */
function openText({ checks }: MonthState, { expense, line }: Findings, t: ConversationTranslator, format: Format) {
  // These are counts per check, so a zero drops its clause from the list below.
  const [bank, receipts, expenses] = [checks.bank.open, checks.receipts.open, checks.expenses.open]
  // Filled in two rounds. The translator gets the literal text {bank} for its it, which leaves a
  // placeholder standing for fillFigures to replace at the end. With 2 bank lines, 0 receipts and
  // 1 expense, the list holds two clauses, and {bank} later becomes nBankLines with n = 2.
  const open = [
    bank > 0 && t('openBank', { it: '{bank}', n: bank }),
    receipts > 0 && t('openReceipts', { it: '{receipts}', n: receipts }),
    expenses > 0 && t('openExpenses', { it: '{expenses}', n: expenses }),
  ].filter((clause) => clause !== false)
  // The sentences on a candidate and on an unknown line are added only when there is such a
  // record, because their figures would otherwise be undefined.
  const sentences = [
    t('noteMonthState', { open: format.list(open) }),
    ...(expense ? [t('noteMonthCandidate')] : []),
    ...(line ? [t('noteMonthUnknown')] : []),
  ]
  // All three counts are passed even when zero; a zero has no clause and so no placeholder to
  // fill.
  return fillFigures(sentences.join(' '), {
    bank: t('nBankLines', { n: bank }),
    receipts: t('nReceipts', { n: receipts }),
    expenses: t('nExpenses', { n: expenses }),
    supplier: expense?.supplier,
    amount: expense && format.money(expense.candidate.grossCents),
    date: expense && format.date(expense.candidate.receivedOn),
    payer: line && payerShortName(line.counterparty),
  })
}

/**
 * Either record may be missing, and each is shown by itself. The caller leaves the whole block out
 * when both are.
 */
function FoundRecords({ expense, line }: Findings) {
  const { t, format } = useTexts(conversationWords)
  return (
    <>
      {expense && (
        <Attachment
          icon="receipt"
          to={`/belege?id=${expense.id}`}
          title={t('attReceipt')}
          small={t('attReceiptSmall', {
            supplier: expense.supplier,
            amount: format.money(expense.candidate.grossCents),
          })}
        />
      )}
      {line && <UnknownLine line={line} />}
    </>
  )
}

/**
 * Shows the amount with its sign and the bank's own reference, while the text of the note names
 * the payer by a short name.
 */
function UnknownLine({ line }: { readonly line: BankLine }) {
  const { t, format } = useTexts(conversationWords)
  return (
    <Attachment
      icon="bank"
      to={`/zahlungen?id=${line.id}`}
      title={t('attBank', { amount: format.moneySigned(line.amountCents) })}
      small={t('attBankSmall', { reference: line.reference, date: format.date(line.date) })}
    />
  )
}
