import { Button, HoldHint, useWords } from '@kavold/ui'
import { useId, useState } from 'react'
import { ConfirmButton } from '../../panes/client-page/confirming'
import { printPage } from '../../view/print'
import { DeclinePanel } from './decline-panel'
import { offerPageWords } from './offer-page.i18n'
import type { DeclineReasonId, OfferPage } from './use-offer-page'

/** The stamp, and the ways around it. */
export function ConfirmOrDecline({ page }: { readonly page: OfferPage }) {
  const t = useWords(offerPageWords)
  const panelId = useId()
  const [isDeclining, setDeclining] = useState(false)
  const [reason, setReason] = useState<DeclineReasonId>('price')
  return (
    <>
      <ConfirmButton confirming={page.confirming} grossCents={page.figures.totals.grossCents} hint={t('holdHint')} />
      <HoldHint>{t('holdHint')}</HoldHint>
      <div className="actions">
        <Button
          kind="quiet"
          aria-expanded={isDeclining}
          aria-controls={isDeclining ? panelId : undefined}
          onClick={() => setDeclining(!isDeclining)}
        >
          {t('declineOpen')}
        </Button>
        <Button kind="quiet" icon="download" onClick={printPage}>
          {t('pdf')}
        </Button>
      </div>
      {isDeclining && (
        <div id={panelId}>
          <DeclinePanel firm={page.firm} reason={reason} onReason={setReason} onDecline={() => page.decline(reason)} />
        </div>
      )}
      <p className="small muted">{t('evidenceNote')}</p>
    </>
  )
}
