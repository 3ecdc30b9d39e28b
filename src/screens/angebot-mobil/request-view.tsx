/*
 * Shows a customer's request on the phone and lets the user start an offer from it. The button
 * runs the startOffer command and then moves the same screen on to the new offer by its id.
 */
import { Button } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { useGo } from '../../browser/links'
import { useRun } from '../../data/react'
import { customerName } from '../../data/records/customers'
import type { Job } from '../../data/records/jobs'
import type { World } from '../../data/records/world'
import { offerPhoneWords } from './offer-phone.i18n'
import { requestOrigin } from './request-origin'

interface RequestViewProps {
  readonly world: World
  readonly request: Job
}

/** What a customer asked for, before there is an offer. */
export function RequestView({ world, request }: RequestViewProps) {
  const { t, format } = useTexts(offerPhoneWords)
  const run = useRun()
  const go = useGo()
  const customer = customerName(world, request.customerId)

  const start = async () => {
    const offer = await run(({ commands }) => commands.jobs.startOffer(request.id))
    // The command may yield no offer. The request then stays in view, and the button can be
    // pressed again.
    if (offer) go({ to: '/angebot-mobil', search: { id: offer.id } })
  }

  return (
    <>
      <div>
        <h2>{format.text(request.title)}</h2>
        <p className="muted">{t('requestSub', { customer, origin: requestOrigin(request, t, format) })}</p>
      </div>
      <Button kind="primary" block onClick={start}>
        {t('startOffer')}
      </Button>
    </>
  )
}
