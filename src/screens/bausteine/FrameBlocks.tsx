/*
 * Shows the outer frames of the app with sample content: two phones side by side, and the desk
 * layout of the office with rail, top bar, main part and inspector. Both components take their
 * texts from the gallery and block word sets and answer most clicks with a toast. The phones share
 * one list of rows and one status object, and a single flag decides whether the bottom sheet is
 * open. The office frame keeps no state of its own.
 */
import {
  AppBar,
  Board,
  BoardHead,
  BoardRows,
  BottomSheet,
  Button,
  ClipTab,
  Inspector,
  KeyValueRows,
  MainHead,
  NavBar,
  Panel,
  PhoneFrame,
  PrimaryBar,
  Rail,
  Row,
  StampImprint,
  StatusBar,
  TopBar,
  useToast,
  useWords,
} from '@kavold/ui'
import { useState } from 'react'
import { blockWords } from './blocks.i18n'
import { galleryWords } from './gallery.i18n'

export function PhoneBlocks() {
  const t = useWords(galleryWords)
  const b = useWords(blockWords)
  const toast = useToast()
  // One flag serves both phones: the ringing row in either of them sets it, and the sheet it opens
  // sits inside the first frame. The sheet is mounted only while the flag is true and clears it
  // through onClose.
  const [sheet, setSheet] = useState(false)
  // The const assertion keeps s as the literal 'ok' instead of a plain string. The second phone
  // spreads this object and replaces only s with 'wait', so its word, label and click stay the
  // same as in the first.
  const stand = { s: 'ok', word: b('saved'), label: t('dialogTitle'), onClick: () => toast(t('dialogTitle')) } as const
  // Built once as an element and placed in both frames, so a change to a row shows up in each
  // phone. React mounts the two places separately, and component state inside the rows would not
  // be shared. The head's count of 4 is typed in and must follow the number of rows.
  const rows = (
    <Board>
      <BoardHead title={t('boardTitle')} sub={t('boardSub')} no={4} />
      <BoardRows>
        <Row
          s="sug"
          rings
          title={t('rowTwo')}
          state={t('rowTwoState')}
          val="1.284,01 €"
          chev
          onClick={() => setSheet(true)}
        />
        <Row s="stop" title={t('rowThree')} meta={t('rowThreeMeta')} val="742,56 €" chev to="/" />
        <Row s="sign" title={t('rowOne')} meta={t('rowOneMeta')} val="1.094,80 €" chev to="/" />
        <Row s="none" title={t('gridRow')} meta={t('none')} />
      </BoardRows>
    </Board>
  )
  // The first frame shows the full set of bars. The second shows the offline state and a way back,
  // with the draussen variant of the frame, and leaves out the primary bar and the navigation.
  return (
    <Panel title={b('phone')}>
      <div className="actions">
        <PhoneFrame>
          <StatusBar time="09:12" stand={stand} />
          <AppBar title={b('navToday')} sub={b('day')} />
          <div className="scroll">{rows}</div>
          <PrimaryBar label={b('photograph')}>
            <Button kind="primary" block icon="camera" className="big">
              {b('photograph')}
            </Button>
          </PrimaryBar>
          <NavBar
            items={[
              { to: '/heute-mobil', icon: 'home', label: b('navToday'), current: true },
              { to: '/angebot-mobil', icon: 'offer', label: b('navOffer') },
              { to: '/beleg-mobil', icon: 'receipt', label: b('navReceipt') },
              { to: '/tuvi-mobil', icon: 'tuvi', label: 'Tuvi', count: 5 },
            ]}
          />
          {sheet && (
            <BottomSheet id="gallery-sheet" title={t('rowTwo')} onClose={() => setSheet(false)}>
              <p>{t('rowTwoMeta')}</p>
            </BottomSheet>
          )}
        </PhoneFrame>
        <PhoneFrame draussen>
          <StatusBar time="09:12" offline stand={{ ...stand, s: 'wait' }} />
          <AppBar title={t('boardTitle')} back={{ to: '/heute-mobil', label: b('navToday') }} />
          <div className="scroll">{rows}</div>
        </PhoneFrame>
      </div>
    </Panel>
  )
}

/** The frame of the office's screens, in a window of its own height. */
export function OfficeBlocks() {
  const t = useWords(galleryWords)
  const b = useWords(blockWords)
  const toast = useToast()
  // Returns a handler and does not show the toast itself. say('Tuvi') in the markup therefore only
  // prepares the click, whereas toast('Tuvi') written there would run on every render.
  const say = (text: string) => () => toast(text)
  // The rail marks its entry by id, so current has to equal the id of one of the items, here
  // offers. The ClipTab repeats the Tuvi count of 5 from the rail; both are literals and have to
  // be changed together.
  return (
    <div className="desk gallery-desk">
      <Rail
        product="parvi"
        home="/"
        navLabel={b('office')}
        workspace="Muster Elektro"
        workspaceLabel={b('workspace')}
        onWorkspace={say(b('workspace'))}
        current="offers"
        items={[
          { id: 'start', icon: 'home', label: b('start'), to: '/' },
          { id: 'offers', icon: 'offer', label: b('navOffer'), to: '/', count: 3, calm: true },
          { id: 'invoices', icon: 'invoice', label: t('tabOne'), to: '/', count: 3 },
          { id: 'tuvi', icon: 'tuvi', label: 'Tuvi', onClick: say('Tuvi'), count: 5, sepBefore: true },
        ]}
        foot={[{ id: 'settings', icon: 'sliders', label: b('settings'), to: '/' }]}
        stand={{ s: 'ok', word: b('status'), value: '09:12', onClick: say(t('dialogTitle')) }}
      />
      <div className="work with-inspector">
        <TopBar
          crumbs={[{ label: b('navOffer'), to: '/' }, { label: b('newOffer') }]}
          note={{ word: b('sample'), title: b('sample'), label: b('sample'), onClick: say(b('sample')) }}
          presence={{ people: [{ initials: 'RV' }, { initials: 'JB' }], label: b('also') }}
          onCommand={say(b('command'))}
          tuvi={{ s: 'sug', word: b('drafts'), onClick: say('Tuvi') }}
          hints={{ label: b('bell'), count: 4, onClick: say(b('bell')) }}
          who={{ initials: 'EA', label: 'Elif Aydın', onClick: say('Elif Aydın') }}
        />
        <section className="main" aria-label={t('title')}>
          <MainHead
            title={b('office')}
            sub={t('boardSub')}
            actions={
              <>
                <Button icon="eye">{t('second')}</Button>
                <Button kind="primary" count={6} icon="round">
                  {t('primary')}
                </Button>
              </>
            }
          />
        </section>
      </div>
      <Inspector label={t('signTitle')}>
        <h2>AN-2026-0030, Café Marlene</h2>
        <p className="sub">{t('rowOneMeta')}</p>
        <StampImprint seal={t('chipSign')} name="Marlene Fuchs, Café Marlene" detail={t('stampDetail')} />
        <KeyValueRows rows={[{ dt: b('sent'), dd: '26.9.' }]} />
      </Inspector>
      <ClipTab count={5} label="Tuvi" onClick={say('Tuvi')} />
    </div>
  )
}
