/*
 * Lays out the client's page of one offer, with everything that can change coming from a single
 * call of useOfferPage. Its figures go to the amount sign, the answers, the sheet, the options and
 * the stamp, so one switched line moves them together at the next render. Its isDeciding picks the
 * title and lead, shows the shortcut to the decision and says whether the options still take
 * changes.
 */
import { Button, focusAfterStamp, Signs } from '@kavold/ui'
import { useRef } from 'react'
import { useTexts } from '../../blocks/format'
import { AmountSign } from '../../client-page/amount-sign'
import { ClientQuestions } from '../../client-page/client-questions'
import { addresseeName, type Customer } from '../../data/records/customers'
import type { Offer } from '../../data/records/offers'
import type { World } from '../../data/records/world'
import { OfferSheet } from '../../offers/offer-sheet'
import { ClientShell } from '../../shell/client-shell'
import { ClientStamp } from './confirmed-offer'
import { OfferAnswers } from './offer-answers'
import { OfferDecision } from './offer-decision'
import { OfferOptions } from './offer-options'
import { offerPageWords } from './offer-page.i18n'
import { OfferStateSign } from './offer-state-sign'
import { useOfferPage } from './use-offer-page'

interface OfferPageBodyProps {
  readonly world: World
  readonly offer: Offer
  readonly customer: Customer
}

export function OfferPageBody({ world, offer, customer }: OfferPageBodyProps) {
  const { t, format } = useTexts(offerPageWords)
  const page = useOfferPage(world, offer)
  const { figures } = page
  // Without a confirmation the sheet gets no stamp.
  const { confirmation } = offer
  const decision = useRef<HTMLDivElement>(null)
  // Focus moves as well as the view, so that someone on the keyboard goes on from the decision and
  // not from the shortcut. The ref is empty until OfferDecision has attached it, hence the
  // optional call.
  const goToDecision = () => {
    focusAfterStamp(null, decision.current)
    decision.current?.scrollIntoView({ block: 'center' })
  }
  // Both texts get the same values, but leadOver has no {until}: once the client can't decide any
  // more, the lead no longer promises a last day.
  const lead = t(page.isDeciding ? 'lead' : 'leadOver', {
    number: offer.number,
    date: format.date(offer.date, 'long'),
    customer: customer.name,
    until: format.date(offer.validUntil, 'long'),
    name: addresseeName(world.customers, offer),
  })

  return (
    <ClientShell title={t(page.isDeciding ? 'title' : 'titleOver')} lead={lead} wide decision>
      <Signs>
        <OfferStateSign offer={offer} status={page.status} />
        <AmountSign totals={figures.totals} withoutVat={figures.withoutVat} />
      </Signs>
      <OfferAnswers offer={offer} status={page.status} firm={page.firm} figures={figures} />
      {page.isDeciding && (
        <div className="actions">
          <Button sm icon="stamp" onClick={goToDecision}>
            {t('straight')}
          </Button>
          <span className="small muted">{t('orRead')}</span>
        </div>
      )}
      <OfferSheet
        offer={offer}
        world={world}
        chosen={figures.chosen}
        positionsLabel={t('positions')}
        stamp={
          confirmation && (
            <ClientStamp offer={offer} confirmation={confirmation} customer={customer} figures={figures} />
          )
        }
      />
      <OfferOptions figures={figures} onSwitch={page.isDeciding ? page.switchOption : undefined} />
      <ClientQuestions world={world} kind="offer" about={offer.id} title={t('askHead')} label={t('askList')} />
      <OfferDecision ref={decision} offer={offer} customer={customer} page={page} />
    </ClientShell>
  )
}
