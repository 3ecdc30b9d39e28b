/*
 * Builds the desk for editing offers: tabs for the offers in work, the sheet of the selected one,
 * and an inspector beside it. Angebot settles which offer is shown and falls back to NoOffer when
 * the id leads to none. Editor holds the shared state through useEditorState and hands it to the
 * inspector, the header actions and the sheet, so a change of pane or viewed version in one of
 * them reaches the others.
 */
import { Button, MainHead, TabPanel, Tabs, useWords } from '@kavold/ui'
import { useSelection } from '../../browser/selection'
import { useWorld } from '../../data/react'
import type { Offer } from '../../data/records/offers'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { editedOffer, offersInWork } from '../../data/views/offers/offer-editor'
import { offersNewestFirst } from '../../data/views/offers/offer-list'
import { offerEditorWords } from '../../offers/offer-editor.i18n'
import { SendOfferOverlay } from '../../offers/send-offer'
import { Work } from '../../shell/work'
import { AddPositionOverlay } from './add-position'
import { useEditorState } from './editor-state'
import { OfferHeaderActions } from './header-actions'
import { EditorInspector } from './inspector'
import { standWord } from './outcome'
import { OfferSheetArea } from './sheet-area'

/** The desk on which an offer is written, and a sent one changed. */
export default function Angebot() {
  const world = useWorld()
  const inWork = offersInWork(world)
  // An offer in work goes before a newer one that isn't. With no offers at all this is undefined,
  // hence the optional access below.
  const fallback = inWork[0] ?? offersNewestFirst(world)[0]
  const [selectedId, select] = useSelection(world.offers, fallback?.id ?? '')
  const offer = world.offers.get(selectedId)
  // Editor has no key, so choosing another tab hands a different offer to the same instance and
  // doesn't mount a new one.
  return offer ? <Editor world={world} offer={offer} inWork={inWork} onSelect={select} /> : <NoOffer />
}

function NoOffer() {
  const t = useWords(offerEditorWords)
  // Separates an id that matches nothing from a world without offers, which get different texts.
  const hasOffers = useWorld((world) => world.offers.size > 0)
  return (
    <Work>
      <MainHead
        title={t('title')}
        sub={t(hasOffers ? 'notFound' : 'noOffers')}
        actions={<Button to="/angebote">{t('toOffers')}</Button>}
      />
    </Work>
  )
}

interface EditorProps {
  readonly world: World
  readonly offer: Offer
  readonly inWork: readonly Offer[]
  readonly onSelect: (id: string) => void
}

function Editor({ world, offer, inWork, onSelect }: EditorProps) {
  const t = useWords(offerEditorWords)
  const state = useEditorState(world, offer)
  const today = stampDate(world.now)
  // Derived once and passed to the inspector, the actions and the sheet, so that they agree on
  // what is being viewed.
  const edited = editedOffer(world, offer, state.viewed)
  // An offer opened by its address may not be in work, yet it needs a tab to be the selected one.
  // With A and B in work and C open, the tabs are A, B, C; once A is chosen, C's tab goes. The
  // spread leaves inWork itself unchanged.
  const tabs = inWork.includes(offer) ? inWork : [...inWork, offer]
  return (
    <Work
      inspector={{
        label: t('inspector'),
        children: (
          <EditorInspector world={world} offer={offer} edited={edited} pane={state.pane} search={state.search} />
        ),
      }}
    >
      <MainHead look="explains" title={t('title')} sub={t('sub')} />
      <Tabs
        prefix="an"
        label={t('tabsLabel')}
        tabs={tabs.map((tab) => ({ id: tab.id, label: t(standWord(tab, today), { number: tab.number }) }))}
        value={offer.id}
        onChange={onSelect}
      />
      {tabs.map(({ id }) => (
        <TabPanel key={id} prefix="an" id={id} value={offer.id}>
          {id === offer.id && (
            <>
              {/* Below the tabs: those keep their place, whatever an offer lets a person do. */}
              <div className="actions docacts" data-decision="">
                <OfferHeaderActions offer={offer} edited={edited} setViewed={state.setViewed} />
              </div>
              <OfferSheetArea world={world} offer={offer} edited={edited} {...state} />
            </>
          )}
        </TabPanel>
      ))}
      <SendOfferOverlay />
      <AddPositionOverlay onAdded={({ id }) => state.setPane({ kind: 'line', lineId: id, isNew: true })} />
    </Work>
  )
}
