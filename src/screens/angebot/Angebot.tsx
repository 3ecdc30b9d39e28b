import { Button, MainHead, TabPanel, Tabs, useWords } from '@kavold/ui'
import { useSelection } from '../../browser/selection'
import { titleWords } from '../../browser/titles.i18n'
import { useWorld } from '../../data/react'
import type { Offer } from '../../data/records/offers'
import type { World } from '../../data/records/world'
import { editedOffer, offersInWork } from '../../data/views/offers/offer-editor'
import { offersNewestFirst } from '../../data/views/offers/offer-list'
import { offerEditorWords } from '../../offers/offer-editor.i18n'
import { SendOfferOverlay } from '../../offers/send-offer'
import { OfficeShell } from '../../shell/office-shell'
import { AddPositionOverlay } from './add-position'
import { useEditorState } from './editor-state'
import { OfferHeaderActions } from './header-actions'
import { EditorInspector } from './inspector'
import { OfferSheetArea } from './sheet-area'

/** The desk on which an offer is written, and a sent one changed. */
export default function Angebot() {
  const world = useWorld()
  const inWork = offersInWork(world)
  const fallback = inWork[0] ?? offersNewestFirst(world)[0]
  const [selectedId, select] = useSelection([...world.offers.keys()], fallback?.id ?? '')
  const offer = world.offers.get(selectedId)
  return offer ? <Editor world={world} offer={offer} inWork={inWork} onSelect={select} /> : <NoOffer />
}

function useCrumbs() {
  const titles = useWords(titleWords)
  return [{ label: titles('angebote'), to: '/angebote' }, { label: titles('angebot') }] as const
}

function NoOffer() {
  const t = useWords(offerEditorWords)
  return (
    <OfficeShell nav="angebote" crumbs={useCrumbs()}>
      <MainHead title={t('title')} sub={t('noOffers')} actions={<Button to="/angebote">{t('toOffers')}</Button>} />
    </OfficeShell>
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
  const state = useEditorState(offer)
  const edited = editedOffer(world, offer, state.viewed)
  const tabs = inWork.includes(offer) ? inWork : [...inWork, offer]
  return (
    <OfficeShell
      nav="angebote"
      crumbs={useCrumbs()}
      inspector={{
        label: t('inspector'),
        children: (
          <EditorInspector world={world} offer={offer} edited={edited} pane={state.pane} search={state.search} />
        ),
      }}
    >
      <MainHead
        look="explains"
        title={t('title')}
        sub={t('sub')}
        actions={<OfferHeaderActions offer={offer} edited={edited} setViewed={state.setViewed} />}
      />
      <Tabs
        prefix="an"
        label={t('tabsLabel')}
        tabs={tabs.map(({ id, number, state }) => ({
          id,
          label: t(state === 'draft' ? 'tabDraft' : 'tabSent', { number }),
        }))}
        value={offer.id}
        onChange={onSelect}
      />
      {tabs.map(({ id }) => (
        <TabPanel key={id} prefix="an" id={id} value={offer.id}>
          {id === offer.id && <OfferSheetArea world={world} offer={offer} edited={edited} {...state} />}
        </TabPanel>
      ))}
      <SendOfferOverlay />
      <AddPositionOverlay onAdded={({ id }) => state.setPane({ kind: 'line', lineId: id, isNew: true })} />
    </OfficeShell>
  )
}
