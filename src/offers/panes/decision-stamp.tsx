/*
 * Picks the imprint that fits the requested decision and fills it from the matching record on the
 * offer. The two kinds differ in their last line: a confirmation carries the version and checksum,
 * a refusal the reason the client gave.
 */
import { StampImprint } from '@kavold/ui'
import { codeMark, renderCodes } from '../../blocks/codes'
import { useTexts } from '../../blocks/format'
import { nameWithCustomer } from '../../data/records/customers'
import type { Offer } from '../../data/records/offers'
import type { World } from '../../data/records/world'
import { stampClock, stampDate } from '../../data/values/dates'
import { ConfirmationStamp } from '../../documents/confirmation-stamp'
import { evidenceWords } from '../../documents/evidence.i18n'

/** The client's stamp under an offer, or nothing while there is no record of it. */
export function OfferDecisionStamp({
  offer,
  world,
  decision,
}: {
  readonly offer: Offer
  readonly world: World
  readonly decision: 'confirmed' | 'declined'
}) {
  const { t, format } = useTexts(evidenceWords)
  const customer = world.customers.get(offer.customerId)
  // The name of whoever decided is combined with the customer's; if the customer isn't in the
  // world, `undefined` goes in as the second name.
  const named = (by: string) => nameWithCustomer(by, customer?.name)
  const { confirmation, declination } = offer

  // Both must hold: the caller asks for this decision and the record exists. A record of the other
  // kind is never shown in its place.
  if (decision === 'confirmed' && confirmation) {
    const { by, version, checksum } = confirmation
    // The checksum isn't put into the translated sentence as plain text: `codeMark(0)` holds its
    // place there, and the array hands it over at index 0.
    return (
      <ConfirmationStamp
        confirmation={confirmation}
        name={named(by)}
        code={renderCodes(t('stampVersion', { version, checksum: codeMark(0) }), [checksum])}
      />
    )
  }
  if (decision === 'declined' && declination) {
    const { by, at, reason } = declination
    return (
      <StampImprint
        s="stop"
        seal={t('sealDeclined')}
        name={named(by)}
        detail={`${format.date(stampDate(at), 'numeric')}, ${stampClock(at)}`}
        code={format.text(reason)}
      />
    )
  }
  return null
}
