/*
 * Handles an expense for which the receipt is missing. If the receipt has a candidate, its paper
 * is shown with how well it fits, and a person can assign or reject it. `PaperInHand` is offered
 * with or without a candidate, in a quieter form beside one, so the person can always enter a
 * paper of their own.
 */
import { ActionsAtHand, Band, Button, type IconName, Plate, useOverlay, useWords } from '@kavold/ui'
import { type Format, useTexts } from '../../blocks/format'
import { useIsPhoneWide } from '../../browser/phone-width'
import { useRun } from '../../data/react'
import type { ReceiptDocument } from '../../data/records/receipts'
import { accountEntry } from '../../data/views/receipts/account'
import { type CandidateFit, candidateFit } from '../../data/views/receipts/reading'
import { ReadFields } from '../read-fields'
import { ReceiptSlip } from '../receipt-slip'
import type { ReceiptsTranslator } from '../receipt-texts'
import { receiptsWords } from '../receipts.i18n'
import type { DocumentPaneProps, ReceiptPaneProps } from './receipt-pane-props'

/** An expense on the account that no paper explains yet. */
export function MissingReceiptPane({ receipt, world }: ReceiptPaneProps) {
  const { t, format } = useTexts(receiptsWords)
  // A missing amount counts as 0, so the title still has a sum to format.
  const { supplier, bookedCents = 0, candidate } = receipt
  // There may be no entry. The date is then passed on empty instead of being formatted, here and
  // in the message after assigning.
  const entry = accountEntry(world, receipt)
  return (
    <>
      <h2>{t('paneMissingTitle', { gross: format.money(bookedCents) })}</h2>
      <p className="sub">{t('subMissing', { supplier, date: entry && format.date(entry.date) })}</p>
      {candidate ? (
        <Candidate receipt={receipt} world={world} document={candidate} />
      ) : (
        <>
          <p className="small">{t('inboxNone')}</p>
          <ActionsAtHand>
            <PaperInHand missingId={receipt.id} />
          </ActionsAtHand>
        </>
      )}
      <p className="small muted">{t('missingFoot')}</p>
    </>
  )
}

/** A paper from the inbox that may belong to the expense. A person decides. */
function Candidate({ receipt, world, document }: DocumentPaneProps) {
  // `document` is the candidate here, not the receipt's own document. It belongs to the receipt
  // only once it is assigned.
  const { t, format } = useTexts(receiptsWords)
  const run = useRun()
  const { id, month } = receipt
  // One fit feeds both the sentence about the candidate and the band beside it, so the two can't
  // disagree.
  const fit = candidateFit(world, receipt, document)
  const entry = accountEntry(world, receipt)

  // The command needs only the receipt's id, because the candidate is already recorded on the
  // receipt. Undo is switched off here, which `reject` does not do.
  const assign = () =>
    run(({ commands }) => commands.receipts.assignCandidate(id), {
      say: t('assignedSaid', {
        number: document.documentNumber,
        date: entry && format.date(entry.date),
        month: format.monthName(month),
      }),
      undoable: false,
    })
  const reject = () => run(({ commands }) => commands.receipts.reject(id), { say: t('rejectedSaid') })
  return (
    <>
      <Plate
        s="sug"
        title={t('inboxTitle')}
        src={candidateText(t, format, document, fit)}
        state={
          <>
            {t('suggestion')} <Band b={fit.band} />
          </>
        }
      />
      <div className="read">
        <ReceiptSlip document={document} label={t('imageLabel')} />
        <ReadFields document={document} />
      </div>
      <ActionsAtHand>
        <Button sm icon="link" onClick={assign}>
          {t('assign')}
        </Button>
        <Button sm kind="quiet" onClick={reject}>
          {t('reject')}
        </Button>
        <PaperInHand missingId={id} quiet />
      </ActionsAtHand>
    </>
  )
}

/** The person holds the paper: the entry begins with what the account knows, and a phone has a camera. */
function PaperInHand({ missingId, quiet = false }: { readonly missingId: string; readonly quiet?: boolean }) {
  const t = useWords(receiptsWords)
  const { open } = useOverlay()
  // The width of the screen stands in for the camera: the button to photograph is left out on
  // anything wider than a phone.
  const hasCamera = useIsPhoneWide()
  // Quiet buttons get a kind and no icon, the others an icon and the default kind. `as const`
  // keeps 'quiet' a literal type; without it the type would widen to string.
  const look = (icon: IconName) => (quiet ? ({ kind: 'quiet' } as const) : { icon })
  return (
    <div className="actions">
      {hasCamera && (
        <Button sm {...look('camera')} to="/beleg-mobil">
          {t('photograph')}
        </Button>
      )}
      <Button sm {...look('pen')} onClick={() => open('ov-beleg-neu', { missingId })}>
        {t('byHand')}
      </Button>
    </div>
  )
}

/**
 * Explains in one sentence why the paper may or may not belong. If it isn't alike, the number and
 * the sum are named so that a person can compare them. Otherwise only the distance in days
 * matters, and the sign picks the wording: 3 gives 'inboxSrc' with 3 days, -3 gives
 * 'inboxSrcBefore' with 3 days, and 0 names the date alone.
 */
function candidateText(
  t: ReceiptsTranslator,
  format: Format,
  { receivedOn, documentNumber, grossCents }: ReceiptDocument,
  { isAlike, daysAfter }: CandidateFit,
): string {
  const date = format.date(receivedOn)
  if (!isAlike) return t('inboxSrcOther', { date, number: documentNumber, gross: format.money(grossCents) })
  if (daysAfter === 0) return t('inboxSrcSame', { date })
  const days = t('daysAfter', { n: Math.abs(daysAfter) })
  return t(daysAfter > 0 ? 'inboxSrc' : 'inboxSrcBefore', { date, days })
}
