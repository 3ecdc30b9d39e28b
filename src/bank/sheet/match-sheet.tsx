/*
 * Builds the dialog for one payment through its three states: suggested, matched, or neither once
 * the suggestion was put aside. The fields suggestion and match on the line decide which parts
 * appear, so the same sheet serves before and after the stamp. SheetDecision gets the stamp
 * function from useMatchStamp, which sends the match command. SheetSigns, MatchEffect and the rest
 * just show what the line says.
 */
import { Button, Dialog, DialogHead, PanelHead, useOverlay } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { useStamp } from '../../data/react'
import type { BankLine } from '../../data/records/bank'
import type { Invoice } from '../../data/records/invoices'
import type { World } from '../../data/records/world'
import { matchDecision } from '../../data/views/bank/suggestions'
import { MatchStamp } from '../match-stamp'
import { paidText } from '../paid-text'
import { paymentsWords } from '../payments.i18n'
import { SplitTable } from '../split-table'
import { MatchEffect } from './match-effect'
import { SheetDecision } from './sheet-decision'
import type { SheetPartProps } from './sheet-part-props'
import { SheetSigns } from './sheet-signs'
import { WhyItFits } from './why-it-fits'

/** The sheet on which a person stamps what a payment is for. */
export function MatchSheet({ kind, line, world }: SheetPartProps) {
  const { t, format } = useTexts(paymentsWords)
  const { close } = useOverlay()
  const { suggestion, match } = line
  const { invoices } = matchDecision(world, line)
  // Renamed to stamp, because match is already the record on the line. What else useStamp returns
  // tells the sheet whether it was stamped and how the stamp lands.
  const { isStamped, landing, match: stamp } = useMatchStamp(line, world, invoices)
  const part = { kind, line, world }
  // A split without invoices passes false as sub, so the head doesn't count zero invoices.
  const head =
    kind === 'match'
      ? { title: t('matchTitle'), sub: t('matchSub', { date: format.date(line.date, 'long') }) }
      : {
          title: t('splitTitle'),
          sub: invoices.length > 0 && t('splitSubSheet', { n: invoices.length }),
        }
  // The effect shows for a suggestion or a match and is gone once the line has neither. Holding
  // the button is offered only while a suggestion stands and isStamped is false, which keeps a
  // second stamp from being set. Without a suggestion the sheet has no decision left, so a close
  // button takes its place, with a text for matched or dismissed.
  return (
    <Dialog wide>
      <DialogHead {...head} />
      <SheetSigns {...part} />
      {kind === 'match' && suggestion && <WhyItFits line={line} world={world} />}
      {kind === 'split' && invoices.length > 0 && (
        <div>
          <PanelHead title={t('splitTable')} sub={line.reference} />
          <SplitTable line={line} world={world} />
        </div>
      )}
      {(suggestion ?? match) && <MatchEffect {...part} />}
      {suggestion && !isStamped && <SheetDecision {...part} onStamp={stamp} />}
      {match && <MatchStamp line={line} match={match} world={world} landing={landing} />}
      {!suggestion && (
        <div className="actions">
          <Button sm onClick={close}>
            {t('close')}
          </Button>
          <span className="small muted">{t(match ? 'after' : 'dismissedSaid')}</span>
        </div>
      )}
    </Dialog>
  )
}

/**
 * Wraps useStamp so that the sheet gets one function without arguments, and hands the remaining
 * stamp state through untouched.
 */
function useMatchStamp(line: BankLine, world: World, invoices: readonly Invoice[]) {
  const { t, format } = useTexts(paymentsWords)
  const { stamp, ...state } = useStamp()
  const match = () => {
    // The ids sent are those of the suggestion, while the invoices passed in serve the spoken
    // text. Without a suggestion the list is empty, but the sheet offers the stamp only when there
    // is one.
    const invoiceIds = line.suggestion?.invoiceIds ?? []
    return stamp(({ commands }) => commands.bank.match(line.id, invoiceIds), {
      say: paidText(world, line, invoices, t, format),
    })
  }
  return { ...state, match }
}
