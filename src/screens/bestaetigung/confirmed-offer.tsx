/*
 * Shows an offer after its confirmation: the stamp, a button to print, and what happens next.
 * `ConfirmedOffer` takes the figures and the landing flag from `page` and hands them to
 * `ClientStamp` with the offer's own records. The stamp needs no `page`, so it can also be drawn
 * where there is just an offer and its figures.
 */
import { Button, type Props, useWords } from '@kavold/ui'
import { codeMark, renderCodes } from '../../blocks/codes'
import { useTexts } from '../../blocks/format'
import { printPage } from '../../browser/print'
import { type Customer, nameWithCustomer } from '../../data/records/customers'
import type { Confirmation, Offer } from '../../data/records/offers'
import type { ClientOffer } from '../../data/views/offers/client-offers'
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

/** The client's stamp, with what they chose and what it comes to. */
export function ClientStamp({
  offer,
  confirmation,
  customer,
  figures,
  landing,
}: Omit<ConfirmedOfferProps, 'page'> & Props<{ figures: ClientOffer; landing?: boolean }>) {
  const { t, format } = useTexts(offerPageWords)
  const gross = format.money(figures.totals.grossCents)
  // `n` counts the options chosen, `total` all that were offered. With one of three chosen the
  // text gets 1, 3 and the gross amount; with none chosen it uses the other wording, which still
  // names the three.
  const { size: n } = figures.chosen
  const total = figures.options.length
  const choice = n > 0 ? t('choiceWith', { n, total, gross }) : t('choiceWithout', { total, gross })
  // The checksum isn't put into the sentence itself: `codeMark(0)` holds its place, and
  // `renderCodes` fills it with the first item of its list. Mark and list position must agree. An
  // offer without options shows the bare amount as its choice.
  const code = t('stampCode', {
    version: confirmation.version,
    date: format.date(offerSentOn(offer)),
    choice: total > 0 ? choice : gross,
    checksum: codeMark(0),
  })
  return (
    <ConfirmationStamp
      confirmation={confirmation}
      name={nameWithCustomer(confirmation.by, customer.name)}
      code={renderCodes(code, [confirmation.checksum])}
      landing={landing}
    />
  )
}

/**
 * `stamped` collects the offer, the confirmation and the customer, and passes them to the stamp
 * unchanged.
 */
export function ConfirmedOffer({ page, ...stamped }: ConfirmedOfferProps) {
  const t = useWords(offerPageWords)
  const { firm, contact, figures, confirming } = page
  return (
    <>
      <ClientStamp {...stamped} figures={figures} landing={confirming.landing} />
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
