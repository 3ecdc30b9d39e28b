/*
 * Shows one request with its customer, quoted text, outcome and a button to the place where it
 * continues. The outcome sentence and the button look up the same offer independently, so they
 * agree on whether there is one. Details typed into the form appear only where they add to the
 * customer's name.
 */
import { Button, useWords, wholeCodes } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { customerName } from '../../data/records/customers'
import type { ProfileInquiry } from '../../data/records/profile'
import type { World } from '../../data/records/world'
import { offerOfInquiry } from '../../data/views/profile/profile'
import { inquiryOutcome } from './inquiry-outcome'
import { profileEditorWords } from './profile-editor.i18n'

interface InquiryProps {
  readonly inquiry: ProfileInquiry
  readonly world: World
}

/** A request from the public page, who wrote it and what became of it. */
export function Inquiry({ inquiry, world }: InquiryProps) {
  const { t, format } = useTexts(profileEditorWords)
  // The email is encoded for the mailto link, so a character such as a question mark stays part of
  // the address and doesn't start extra mail fields.
  const { on, customerId, text, name, organisation, place, email } = inquiry
  const customer = customerName(world, customerId)
  // Drops empty parts and those equal to the customer's name. For a customer called Meyer, the
  // entries Meyer, no organisation and Ulm leave just Ulm.
  const typed = [name, organisation, place].filter((part) => part && part !== customer)
  return (
    <li className="np static">
      <span>
        <b>
          {customer}, {format.date(on)}
        </b>
        <span className="meta">
          {t('inqQuote', { text: format.text(text) })} {wholeCodes(inquiryOutcome(world, inquiry, t, format.date))}
        </span>
        {(typed.length > 0 || email) && (
          <span className="meta">
            {typed.join(', ')}
            {typed.length > 0 && email && ', '}
            {email && (
              <a className="linkbtn" href={`mailto:${encodeURIComponent(email)}`}>
                {email}
              </a>
            )}
          </span>
        )}
      </span>
      <InquiryLink inquiry={inquiry} world={world} />
    </li>
  )
}

/**
 * Chooses the target by how far the request has come: to its job without an offer, to the offer
 * while that is unconfirmed, and to the customer once it is confirmed.
 */
function InquiryLink({ inquiry, world }: InquiryProps) {
  const t = useWords(profileEditorWords)
  const { jobId, customerId } = inquiry
  const offer = offerOfInquiry(world, inquiry)
  // A request without a job id still gets a button, which leads to the jobs page as a whole.
  if (!offer)
    return (
      <Button sm to={jobId ? `/vorgaenge?id=${jobId}` : '/vorgaenge'}>
        {t('inqJobs')}
      </Button>
    )
  return (
    <Button sm kind="quiet" to={offer.state === 'confirmed' ? `/kunden?id=${customerId}` : `/angebote?id=${offer.id}`}>
      {t(offer.state === 'confirmed' ? 'inqCustomer' : 'inqOffers')}
    </Button>
  )
}
