/*
 * Holds sample panels for the kit's lights, buttons, signatures, rows, tabs and setup controls.
 * Each component takes its texts from galleryWords and its amounts and dates from fixed strings,
 * so nothing here depends on records. Clicks end in a toast, a link, an overlay or a piece of
 * local state. The overlays are only opened here by id; GalleryOverlays in the gallery screen has
 * to be mounted for them to appear.
 */
import {
  Band,
  Board,
  BoardHead,
  BoardRows,
  Button,
  Chip,
  DayRule,
  HoldButton,
  HoldHint,
  lights,
  Packs,
  Panel,
  Plate,
  Plates,
  Row,
  Sign,
  StampImprint,
  StatusLight,
  TabPanel,
  Tabs,
  useOverlay,
  useToast,
  useWords,
  WhyLink,
} from '@kavold/ui'
import { useState } from 'react'
import { codeMark, renderCodes } from '../../blocks/codes'
import { galleryWords } from './gallery.i18n'

/**
 * The legend runs over the kit's own list of lights and uses each name as a word key as well, so a
 * light added to the kit also needs a word in galleryWords. The chips and bands below are written
 * out by hand and do not follow that list.
 */
export function LightsPanel() {
  const t = useWords(galleryWords)
  return (
    <Panel title={t('lights')} sub={t('lightsSub')}>
      <ul className="legend">
        {lights.map((light) => (
          <li key={light}>
            <StatusLight s={light} />
            {t(light)}
          </li>
        ))}
      </ul>
      <p>
        <WhyLink
          s="wait"
          why={{
            title: t('whyDemoTitle'),
            rule: t('whyDemoRule'),
            src: t('whyDemoSrc'),
            since: t('whyDemoSince'),
            next: t('whyDemoNext'),
          }}
        />
      </p>
      <div className="actions">
        <Chip s="ok">{t('chipOk')}</Chip>
        <Chip s="wait">{t('chipWait')}</Chip>
        <Chip s="stop">{t('chipStop')}</Chip>
        <Chip s="sign">{t('chipSign')}</Chip>
        <Chip s="unk">{t('chipUnk')}</Chip>
        <Chip s="sug" band={2}>
          {t('chipSug')}
        </Chip>
      </div>
      <div className="actions">
        <span>{t('band')}</span>
        <Band b={1} />
        <Band b={2} />
        <Band b={3} />
      </div>
    </Panel>
  )
}

export function ButtonsPanel() {
  const t = useWords(galleryWords)
  const toast = useToast()
  // The ids passed to open must equal the ids of the Overlay elements in GalleryOverlays and the
  // keys declared on AppOverlays in the gallery screen; renaming one means renaming all three.
  const { open } = useOverlay()
  return (
    <Panel title={t('buttons')} sub={t('buttonsSub')}>
      <div className="actions">
        <Button kind="primary" count={3} icon="round">
          {t('primary')}
        </Button>
        <Button kind="sign">{t('approve')}</Button>
        <Button kind="stop">{t('decline')}</Button>
        <Button>{t('second')}</Button>
        <Button kind="quiet">{t('quiet')}</Button>
      </div>
      <div className="decide">
        <HoldButton icon="stamp" onStamp={() => toast(t('stamped'))}>
          {t('hold')}
        </HoldButton>
        <HoldHint />
      </div>
      <div className="actions">
        <Button onClick={() => open('ov-gallery-dialog')}>{t('openDialog')}</Button>
        <Button onClick={() => open('ov-gallery-drawer')}>{t('openDrawer')}</Button>
      </div>
    </Panel>
  )
}

/**
 * The checksum is not part of the translated sentence. codeMark(0) fills its place in the
 * stampCode text, and renderCodes receives that text with the list of codes, where index 0 is the
 * one entry. A second code would need its own mark and its own place in the list.
 */
export function SignPanel() {
  const t = useWords(galleryWords)
  return (
    <Panel title={t('signTitle')} sub={t('signSub')}>
      <Sign s="sign" sm word={t('signWord')} by={t('signBy')} />
      <Plates list label={t('signTitle')}>
        <Plate item s="ok" title={t('plateAmount')} src={t('plateAmountSrc')} state={t('chipOk')} />
        <Plate item s="ok" title={t('plateRef')} src={t('plateRefSrc')} state={t('plateRefState')} />
        <Plate item s="unk" title={t('plateUnknown')} src={t('plateUnknownSrc')} state={t('chipUnk')} />
      </Plates>
      <StampImprint
        seal={t('sealA')}
        name={t('stampName')}
        detail={t('stampDetail')}
        code={renderCodes(t('stampCode', { checksum: codeMark(0) }), ['7f3a…c21e'])}
      />
    </Panel>
  )
}

/**
 * The three rows differ in how they react: the first and third show their title as a toast, the
 * second carries the ring and links to a route. The count of 3 in the head is written by hand and
 * has to follow the number of rows.
 */
export function RingingBoard() {
  const t = useWords(galleryWords)
  const toast = useToast()
  return (
    <Board>
      <BoardHead title={t('boardTitle')} sub={t('boardSub')} no={3} />
      <BoardRows>
        <Row
          s="sign"
          title={t('rowOne')}
          meta={t('rowOneMeta')}
          val="1.094,80 €"
          chev
          onClick={() => toast(t('rowOne'))}
        />
        <Row
          s="sug"
          rings
          title={t('rowTwo')}
          meta={t('rowTwoMeta')}
          state={t('rowTwoState')}
          val="1.284,01 €"
          chev
          to="/bausteine"
        />
        <Row
          s="stop"
          title={t('rowThree')}
          meta={t('rowThreeMeta')}
          state={t('rowThreeState')}
          val="742,56 €"
          chev
          onClick={() => toast(t('rowThree'))}
        />
      </BoardRows>
    </Board>
  )
}

export function TabsDemo() {
  const t = useWords(galleryWords)
  // This one value drives both the tab bar and the panels. The prefix "bs" and the ids one, two
  // and three must be the same on both sides, and the starting value must be one of those ids, or
  // no panel would match it.
  const [tab, setTab] = useState('one')
  return (
    <div>
      <Tabs
        prefix="bs"
        label={t('tabs')}
        tabs={[
          { id: 'one', label: t('tabOne'), count: 10 },
          { id: 'two', label: t('tabTwo'), count: 3 },
          { id: 'three', label: t('tabThree'), count: 2 },
        ]}
        value={tab}
        onChange={setTab}
      />
      <TabPanel prefix="bs" id="one" value={tab}>
        <p>{t('panelOne')}</p>
      </TabPanel>
      <TabPanel prefix="bs" id="two" value={tab}>
        <p>{t('panelTwo')}</p>
      </TabPanel>
      <TabPanel prefix="bs" id="three" value={tab}>
        <p>{t('panelThree')}</p>
      </TabPanel>
    </div>
  )
}

export function SetupDemo() {
  const t = useWords(galleryWords)
  // Counted from zero, so 2 starts the rule on the last of the three stops, 5.10.; removing a stop
  // means lowering this start value.
  const [stop, setStop] = useState(2)
  // Must name the id of one of the packs below. It is kept apart from the stop, so changing one
  // control leaves the other as it was.
  const [pack, setPack] = useState('one')
  return (
    <>
      <DayRule stops={[{ label: '1.9.' }, { label: '15.9.' }, { label: '5.10.' }]} index={stop} onChange={setStop} />
      <Packs
        packs={[
          { id: 'one', icon: 'wrench', title: t('packOne'), meta: t('packOneMeta') },
          { id: 'two', icon: 'star', title: t('packTwo'), meta: t('packTwoMeta') },
        ]}
        value={pack}
        onChange={setPack}
      />
    </>
  )
}
