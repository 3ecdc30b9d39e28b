import { Button, useWords } from '@kavold/ui'
import { useEffect } from 'react'
import { Later, loadLater } from '../../browser/load-later'
import type { World } from '../../data/records/world'
import type { RingingRow } from '../../data/views/day/start-board'
import { PartFailed } from '../../states/part-failed'
import { startWords } from './start.i18n'

// The list never waits for what stands beside it: each pane comes with the first row that needs it.
const offerPane = loadLater(() => import('../../offers/panes/offer-pane'), 'OfferPane')
const bankLinePane = loadLater(() => import('../../bank/panes/bank-line-pane'), 'BankLinePane')
const overduePane = loadLater(() => import('./overdue-pane'), 'OverdueInvoicePane')
const draftPane = loadLater(() => import('../../invoices/panes/draft-invoice'), 'DraftInvoicePane')
const paperDetails = loadLater(() => import('./paper-details'), 'PaperDetails')

interface StartInspectorProps {
  readonly row: RingingRow
  readonly world: World
}

/** The chosen row, in the pane that its own screen uses. */
export function StartInspector({ row: { kind, recordId }, world }: StartInspectorProps) {
  const t = useWords(startWords)
  useOtherPanes()
  switch (kind) {
    case 'confirmed':
    case 'offerDraft': {
      const offer = world.offers.get(recordId)
      return offer && <Later of={offerPane} props={{ offer, world }} failed={PartFailed} />
    }
    case 'payment': {
      const line = world.bank.get(recordId)
      return (
        line && (
          <>
            <Later of={bankLinePane} props={{ line, world }} failed={PartFailed} />
            <div className="actions">
              <Button sm kind="quiet" to="/zahlungen">
                {t('allPayments')}
              </Button>
            </div>
          </>
        )
      )
    }
    case 'overdue': {
      const invoice = world.invoices.get(recordId)
      return invoice && <Later of={overduePane} props={{ invoice, world }} failed={PartFailed} />
    }
    case 'invoiceDraft': {
      const invoice = world.invoices.get(recordId)
      return invoice && <Later of={draftPane} props={{ invoice, world }} failed={PartFailed} />
    }
    case 'paper': {
      const paper = world.papers.get(recordId)
      return paper && <Later of={paperDetails} props={{ paper, world }} failed={PartFailed} />
    }
  }
}

/** Fetches the panes of the other rows once the first one stands, so that choosing one doesn't wait. */
function useOtherPanes() {
  useEffect(() => {
    const timer = setTimeout(() => {
      // One that fails here is asked for again when its row is chosen.
      for (const { fetch } of [bankLinePane, overduePane, offerPane, draftPane, paperDetails])
        void fetch().catch(() => {})
    }, 1500)
    return () => clearTimeout(timer)
  }, [])
}
