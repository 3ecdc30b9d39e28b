/*
 * Offers the client the confirming button, and beside it printing and declining. Declining takes
 * two steps: a quiet button opens the panel, and the panel's own button sends the chosen reason
 * through `page.decline`. Whether the panel is open and which reason is chosen are kept here, the
 * rest comes from `page`.
 */
import { Button, focusAfterStamp, HoldHint, useWords } from '@kavold/ui'
import { useId, useRef, useState } from 'react'
import { printPage } from '../../browser/print'
import { ConfirmButton } from '../../client-page/confirming'
import { DeclinePanel } from './decline-panel'
import { offerPageWords } from './offer-page.i18n'
import type { DeclineReasonId, OfferPage } from './use-offer-page'

/** The stamp, and the ways around it. */
export function ConfirmOrDecline({ page }: { readonly page: OfferPage }) {
  const t = useWords(offerPageWords)
  const panelId = useId()
  const panel = useRef<HTMLDivElement>(null)
  const [isDeclining, setDeclining] = useState(false)
  // Kept outside the panel, so the chosen reason survives closing and opening it.
  const [reason, setReason] = useState<DeclineReasonId>('price')
  const decline = async () => {
    // Must be read before the await, since afterwards the panel may be gone and its ref null. The
    // parent element outlives it and is where the focus goes. The timeout lets React draw the
    // outcome first; if declining didn't succeed, the focus stays where it is.
    const place = panel.current?.parentElement ?? null
    // The button goes with the panel, and the focus would be lost.
    if (await page.decline(reason)) setTimeout(() => focusAfterStamp(null, place))
  }

  return (
    <>
      <ConfirmButton confirming={page.confirming} figures={page.figures} hint={t('holdHint')} />
      <HoldHint>{t('holdHint')}</HoldHint>
      {/* Who jumps down here has the pointer at the left: a second press must not decline. */}
      <div className="actions">
        <Button kind="quiet" icon="download" onClick={printPage}>
          {t('pdf')}
        </Button>
        <Button
          kind="quiet"
          aria-expanded={isDeclining}
          aria-controls={isDeclining ? panelId : undefined}
          onClick={() => setDeclining(!isDeclining)}
        >
          {t('declineOpen')}
        </Button>
      </div>
      {isDeclining && (
        <div ref={panel} id={panelId}>
          <DeclinePanel firm={page.firm} reason={reason} onReason={setReason} onDecline={decline} />
        </div>
      )}
      <p className="small muted">
        {t('evidenceNote')} {page.contact?.email && t('evidenceCopy')}
      </p>
    </>
  )
}
