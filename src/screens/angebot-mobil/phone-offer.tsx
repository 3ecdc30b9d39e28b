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

interface PhoneOfferViewProps {
  readonly world: World
  readonly offer: Offer
  readonly onAnother: () => void
}

export function PhoneOfferView({ world, offer, onAnother }: PhoneOfferViewProps) {
  const t = useWords(offerPhoneWords)
  const tEditor = useWords(offerEditorWords)
  const isDraft = offer.state === 'draft'
  const isEmpty = offer.lines.length === 0
  const pending = isDraft ? untakenSuggestions(offer.lines).length : 0
  const run = useRun()
  const suggestionActions = useSuggestionActions(offer.id)
  const takeAll = () =>
    run(({ commands }) => commands.offers.takeAllSuggestions(offer.id), { say: tEditor('takenAll', { n: pending }) })

  return (
    <>
      <Description world={world} offer={offer} />
      {pending > 0 && (
        <div className="actions">
          <Button sm icon="check" count={pending} onClick={takeAll}>
            {t('takeAll')}
          </Button>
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
          <Button kind="quiet" sm onClick={onAnother}>
            {t('toPick')}
          </Button>
        </div>
      )}
    </>
  )
}
