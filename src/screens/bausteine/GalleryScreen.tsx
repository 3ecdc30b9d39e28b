/*
 * Puts the kit's sample panels together on one screen and mounts the two overlays they open. The
 * panels render at once, while the larger sets, MoreBlocks and OfficeBlocks, wait for a deferred
 * second render. The overlays stand outside that delay, so the buttons in ButtonsPanel have their
 * targets from the first render on. Control runs through the kit's overlay hook: a panel opens by
 * id, and GalleryOverlays renders the content and closes it.
 */
import {
  ActionsAtHand,
  Button,
  Dialog,
  DialogHead,
  Drawer,
  LanguageSwitch,
  MainHead,
  Overlay,
  Panel,
  ThemeSwitch,
  useOverlay,
  useWords,
} from '@kavold/ui'
import { useDeferredValue } from 'react'
import { StateList } from '../../states/state-list'
import { stateWords } from '../../states/states.i18n'
import { ButtonsPanel, LightsPanel, RingingBoard, SetupDemo, SignPanel, TabsDemo } from './DeskPanels'
import { OfficeBlocks } from './FrameBlocks'
import { GridPanel, MatrixPanel } from './GridPanels'
import { galleryWords } from './gallery.i18n'
import { MoreBlocks } from './MoreBlocks'
import { LockPanel, SlipPanel, TalkPanel } from './TalkPanels'
import './gallery.css'

/**
 * Adds the gallery's overlay ids to the kit's own interface by declaration merging, so the types
 * know them wherever overlays are opened. The interface name and the module path must stay exactly
 * as they are, or the entries no longer merge.
 */
declare module '@kavold/ui/core' {
  interface AppOverlays {
    'ov-gallery-dialog': undefined
    'ov-gallery-drawer': undefined
  }
}

/** The reference of the kit: every block with sample content. It reads no records and runs no command. */
export default function GalleryScreen() {
  const t = useWords(galleryWords)
  // The sample day shows first, then the hundreds of blocks under it.
  const showsAll = useDeferredValue(true, false)
  // On the first render showsAll is false, and React then renders again in the background with
  // true. The office frame comes after the main element because it brings a whole layout with its
  // own rail and main section.
  return (
    <>
      <main className="stage" id="stage">
        <section className="screen" data-screen="bausteine">
          <div className="work">
            <div className="main">
              <MainHead
                title={t('title')}
                sub={t('sub')}
                actions={
                  <>
                    <LanguageSwitch />
                    <ThemeSwitch />
                  </>
                }
              />
              <div className="stack gallery">
                <div className="cols three">
                  <LightsPanel />
                  <ButtonsPanel />
                  <SignPanel />
                </div>
                <div className="cols">
                  <RingingBoard />
                  <div className="stack">
                    <TabsDemo />
                    <SetupDemo />
                  </div>
                </div>
                <div className="cols">
                  <TalkPanel />
                  <SlipPanel />
                </div>
                <div className="cols">
                  <LockPanel />
                  <GridPanel />
                </div>
                <MatrixPanel />
                <StatesPanel />
                {showsAll && <MoreBlocks />}
              </div>
            </div>
          </div>
        </section>
      </main>
      {showsAll && <OfficeBlocks />}
      <GalleryOverlays />
    </>
  )
}

/**
 * Reads stateWords and not galleryWords, because its title and subtitle belong to the states' own
 * word set.
 */
function StatesPanel() {
  const t = useWords(stateWords)
  return (
    <Panel title={t('sampleStates')} sub={t('lensSame')}>
      <StateList />
    </Panel>
  )
}

/**
 * Both ids must match the ones ButtonsPanel passes to open. The dialog's button calls close from
 * the same hook, and StateList fills both overlays as well as the panel above.
 */
function GalleryOverlays() {
  const t = useWords(galleryWords)
  const { close } = useOverlay()
  return (
    <>
      <Overlay id="ov-gallery-dialog">
        <Dialog>
          <DialogHead title={t('dialogTitle')} sub={t('dialogSub')} />
          <StateList />
          <ActionsAtHand>
            <Button onClick={close}>{t('second')}</Button>
          </ActionsAtHand>
        </Dialog>
      </Overlay>
      <Overlay id="ov-gallery-drawer" kind="right">
        <Drawer title={t('dialogTitle')} foot={t('dialogSub')}>
          <StateList />
        </Drawer>
      </Overlay>
    </>
  )
}
