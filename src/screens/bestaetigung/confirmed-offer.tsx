import { Button } from '@kavold/ui'
import { codeMark, renderCodes } from '../../blocks/codes'
import { useTexts } from '../../blocks/format'
import { printPage } from '../../browser/print'
import { type Customer, nameWithCustomer } from '../../data/records/customers'
import type { Confirmation, Offer } from '../../data/records/offers'
import { offerSentOn } from '../../data/views/offers/offer-details'
import { ConfirmationStamp } from '../../documents/confirmation-stamp'
import { offerPageWords } from './offer-page.i18n'
import type { OfferPage } from './use-offer-page'

interface ConfirmedOfferProps {
  readonly offer: Offer
  readonly confirmation: Confirmation
  readonly customer: Customer
  readonly page: OfferPage
}

export function ConfirmedOffer({ offer, confirmation, customer, page }: ConfirmedOfferProps) {
  const { t, format } = useTexts(offerPageWords)
  const { firm, contact, figures } = page
  const gross = format.money(figures.totals.grossCents)
  const choice = figures.chosen.size > 0 ? 'choiceWith' : 'choiceWithout'
  const code = t('stampCode', {
    version: confirmation.version,
    date: format.date(offerSentOn(offer)),
    choice: figures.options.length > 0 ? t(choice, { gross }) : gross,
    checksum: codeMark(0),
  })
  return (
    <>
      <ConfirmationStamp
        confirmation={confirmation}
        name={nameWithCustomer(confirmation.by, customer.name)}
        code={renderCodes(code, [confirmation.checksum])}
        landing={page.confirming.landing}
      />
      <div className="actions">
        <Button sm icon="download" onClick={printPage}>
          {t('pdfDone')}
        </Button>
      </div>
      <p className="small muted">
        {contact?.email && `${t('copyTo', { email: contact.email })} `}
        {t('willCall', { firm })}
      </p>
    </>
  )
}
