import {
  AnsweredMeta,
  AnswerSheet,
  AskLine,
  Attachment,
  Band,
  Board,
  BoardHead,
  BoardRows,
  Button,
  Chip,
  DayRule,
  Dialog,
  DialogHead,
  Drawer,
  GridRow,
  GridWrap,
  HoldButton,
  HoldHint,
  LanguageSwitch,
  LightCell,
  LightGrid,
  LockedFigure,
  lights,
  MainHead,
  type MatrixRow,
  MessageHead,
  MessageItem,
  MessageList,
  MessageMeta,
  MessageText,
  NotificationCard,
  NotificationMatrix,
  NotificationText,
  Overlay,
  Packs,
  Panel,
  PhoneLockView,
  Plate,
  Plates,
  QuickReplies,
  Row,
  RowHeader,
  Sign,
  SlipCard,
  SlipStep,
  StampImprint,
  StatusLight,
  StepTrail,
  TabPanel,
  Tabs,
  ThemeSwitch,
  useOverlay,
  useToast,
  useWords,
  WhoChip,
  WhyLink,
} from '@kavold/ui'
import { useState } from 'react'
import { StateList } from '../../states/state-list'
import { stateWords } from '../../states/states.i18n'
import { codeMark, renderCodes } from '../../view/codes'
import { OfficeBlocks } from './FrameBlocks'
import { galleryWords } from './gallery.i18n'
import './gallery.css'
import { MoreBlocks } from './MoreBlocks'

/** The reference of the kit: every block with sample content. It reads no records and runs no command. */
export default function GalleryScreen() {
  const t = useWords(galleryWords)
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
                <MoreBlocks />
              </div>
            </div>
          </div>
        </section>
      </main>
      <OfficeBlocks />
      <GalleryOverlays />
    </>
  )
}

function LightsPanel() {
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

function ButtonsPanel() {
  const t = useWords(galleryWords)
  const toast = useToast()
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

function SignPanel() {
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

function RingingBoard() {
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

function TabsDemo() {
  const t = useWords(galleryWords)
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

function SetupDemo() {
  const t = useWords(galleryWords)
  const [stop, setStop] = useState(2)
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

function TalkPanel() {
  const t = useWords(galleryWords)
  const [answered, setAnswered] = useState(false)
  const answer = () => setAnswered(true)
  return (
    <Panel title={t('talk')} sub={t('talkSub')}>
      <MessageList label={t('talk')}>
        <MessageItem who={<WhoChip tuvi />} rings answered={answered}>
          <MessageHead name={t('msgTitle')} role={t('msgRole')} time="07:00" />
          <MessageText>
            {t('msgText')} <LockedFigure>{t('msgFig')}</LockedFigure>
            {t('msgTail')}
          </MessageText>
          <Attachment icon="bank" title={t('rowTwo')} small={t('rowTwoState')} to="/bausteine" />
          {answered ? (
            <AnsweredMeta who={t('answered')}>{t('quickDone')}</AnsweredMeta>
          ) : (
            <QuickReplies>
              <Button sm onClick={answer}>
                {t('quickOne')}
              </Button>
              <Button sm kind="quiet" onClick={answer}>
                {t('quickTwo')}
              </Button>
            </QuickReplies>
          )}
          <MessageMeta>{t('msgMeta')}</MessageMeta>
        </MessageItem>
      </MessageList>
      <StepTrail steps={[{ s: 'ok', label: '1.10.' }, { label: '4. Tag', current: true }, { label: '8.10.' }]} />
    </Panel>
  )
}

function SlipPanel() {
  const t = useWords(galleryWords)
  const toast = useToast()
  const [question, setQuestion] = useState('')
  return (
    <Panel title={t('slip')} sub={t('ask')}>
      <SlipCard
        number="L-0412"
        state="wait"
        ringing
        commission={t('slipCommission')}
        by={t('slipBy')}
        progress={t('slipProgress')}
        steps={
          <>
            <SlipStep state="ok" title={t('stepRead')} meta={t('stepReadMeta')} word={t('done')} />
            <SlipStep state="sug" title={t('stepDraft')} meta={t('stepDraftMeta')} word={t('prepared')} />
            <SlipStep state="wait" title={t('stepSend')} meta={t('stepSendMeta')} word={t('waits')} />
          </>
        }
        not={[t('neverOne'), t('neverTwo'), t('neverThree')]}
      />
      <AskLine id="bs-ask" value={question} onChange={setQuestion} onSubmit={() => toast(question)} />
      <AnswerSheet
        question={t('askQuestion')}
        text={
          <>
            {t('askText')} <LockedFigure>{t('askFig')}</LockedFigure>
            {t('askTail')}
          </>
        }
      >
        <Plates list label={t('askQuestion')}>
          <Plate item s="ok" title={t('askSrc')} state={t('chipOk')} />
        </Plates>
      </AnswerSheet>
    </Panel>
  )
}

function LockPanel() {
  const t = useWords(galleryWords)
  return (
    <Panel title={t('lock')}>
      <PhoneLockView time="09:12" date="Mo 5.10.">
        <NotificationCard from={t('msgTitle')} time="09:12" app={t('lockApp')}>
          <NotificationText>{t('lockText')}</NotificationText>
          <QuickReplies>
            <Button sm>{t('lockQuick')}</Button>
          </QuickReplies>
        </NotificationCard>
      </PhoneLockView>
    </Panel>
  )
}

function GridPanel() {
  const t = useWords(galleryWords)
  const toast = useToast()
  return (
    <Panel title={t('grid')}>
      <GridWrap>
        <LightGrid label={t('grid')}>
          <thead>
            <tr>
              <th scope="col">{t('gridCols')}</th>
              <th scope="col">{t('rowOne')}</th>
              <th scope="col">{t('rowTwo')}</th>
              <th scope="col">{t('rowThree')}</th>
            </tr>
          </thead>
          <tbody>
            <GridRow>
              <RowHeader title={t('gridRow')} />
              <LightCell s="sign" label={t('gridCell')} onClick={() => toast(t('gridCell'))} />
              <LightCell s="sug" word={t('sug')} />
              <LightCell s="stop" word={t('stop')} />
            </GridRow>
          </tbody>
        </LightGrid>
      </GridWrap>
    </Panel>
  )
}

const firstValues = [
  { id: 'one', title: 'matrixOne', values: [true, true, false] },
  { id: 'two', title: 'matrixTwo', values: [true, false, true] },
  { id: 'three', title: 'matrixThree', values: [true, true, true], locked: true },
] as const satisfies readonly MatrixRow[]

function MatrixPanel() {
  const t = useWords(galleryWords)
  const [values, setValues] = useState<readonly (readonly boolean[])[]>(firstValues.map((row) => row.values))
  const toggle = (id: string, channel: number, checked: boolean) =>
    setValues(values.map((row, at) => (firstValues[at]?.id === id ? row.with(channel, checked) : row)))
  return (
    <Panel title={t('matrix')}>
      <NotificationMatrix
        label={t('matrix')}
        channels={[t('matrixApp'), t('matrixPhone'), t('matrixDigest')]}
        rows={firstValues.map((row, at) => ({ ...row, title: t(row.title), values: values[at] ?? [] }))}
        onToggle={toggle}
      />
    </Panel>
  )
}

function StatesPanel() {
  const t = useWords(stateWords)
  return (
    <Panel title={t('sampleStates')} sub={t('lensSame')}>
      <StateList />
    </Panel>
  )
}

function GalleryOverlays() {
  const t = useWords(galleryWords)
  const { close } = useOverlay()
  return (
    <>
      <Overlay id="ov-gallery-dialog" labelledBy="h-gallery-dialog">
        <Dialog>
          <DialogHead id="h-gallery-dialog" title={t('dialogTitle')} sub={t('dialogSub')} onClose={close} />
        </Dialog>
      </Overlay>
      <Overlay id="ov-gallery-drawer" kind="right" labelledBy="h-gallery-drawer">
        <Drawer titleId="h-gallery-drawer" title={t('dialogTitle')} onClose={close}>
          <p>{t('dialogSub')}</p>
        </Drawer>
      </Overlay>
    </>
  )
}
