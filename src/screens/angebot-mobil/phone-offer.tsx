/*
 * Puts together the phone view of a single offer: its description, the tools for a draft, the
 * sheet, and the place where the client confirms. Whether the offer is a draft and how many
 * suggestions are untaken is worked out once in PhoneOfferView, and decides which parts appear and
 * whether the sheet gets suggestion actions.
 */
import { Button, useWords } from '@kavold/ui'
import { useRun } from '../../data/react'
import { untakenSuggestions } from '../../data/records/figures'
import type { Offer } from '../../data/records/offers'
import type { World } from '../../data/records/world'
import { offerEditorWords } from '../../offers/offer-editor.i18n'
import { OfferSheet } from '../../offers/offer-sheet'
import { useSuggestionActions } from '../../offers/suggestion-actions'
import { Description } from './description'
import { offerPhoneWords } from './offer-phone.i18n'
import { OnSite } from './on-site'
import { pickListAddress } from './use-shown-id'
import './phone-offer.css'

interface PhoneOfferViewProps {
  readonly world: World
  readonly offer: Offer
}

export function PhoneOfferView({ world, offer }: PhoneOfferViewProps) {
  const t = useWords(offerPhoneWords)
  const tEditor = useWords(offerEditorWords)
  const isDraft = offer.state === 'draft'
  // Untaken suggestions are among the lines too, so an offer that holds nothing else isn't empty
  // and still gets OnSite.
  const isEmpty = offer.lines.length === 0
  // Counts as 0 outside a draft, whatever the lines hold.
  const pending = isDraft ? untakenSuggestions(offer.lines).length : 0
  const run = useRun()
  const suggestionActions = useSuggestionActions(offer.id)
  // The message uses the count from before the command: with 3 pending it says 3, although they
  // are taken by then.
  const takeAll = () =>
    run(({ commands }) => commands.offers.takeAllSuggestions(offer.id), { say: tEditor('takenAll', { n: pending }) })

  return (
    <>
      <Description world={world} offer={offer} />
      {isDraft && (
        <div className="offer-tools">
          {pending > 0 && (
            <Button sm icon="check" count={pending} onClick={takeAll}>
              {t('takeAll')}
            </Button>
          )}
          <AnotherOffer />
        </div>
      )}
      <OfferSheet
        offer={offer}
        world={world}
        draft={isDraft}
        positionsLabel={t('positions')}
        suggestions={isDraft ? suggestionActions : undefined}
      />
      {isDraft && !isEmpty && <p className="small muted">{t(pending > 0 ? 'sumsNote' : 'sumsNoteTaken')}</p>}
      {!isEmpty && <OnSite world={world} offer={offer} pending={pending} />}
      {!isDraft && (
        <div className="actions">
          <AnotherOffer />
        </div>
      )}
    </>
  )
}

/**
 * The link needs an explicit id, because an address without one leads to the newest draft and not
 * to the list.
 */
function AnotherOffer() {
  const t = useWords(offerPhoneWords)
  return (
    <Button kind="quiet" sm to={pickListAddress}>
      {t('toPick')}
    </Button>
  )
}
