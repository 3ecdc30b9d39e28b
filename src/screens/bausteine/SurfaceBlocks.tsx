/*
 * Shows buttons, boards and signs from the UI library in many of their states, filled with sample
 * words and amounts. The handlers change local state or the sample decision, or do nothing, so no
 * business data is touched here. The three components share no React state. They are still tied
 * together by one element id: a plate in SignStates points at a row that BoardStates renders.
 */
import {
  Board,
  BoardHead,
  BoardMore,
  BoardRows,
  Button,
  Chip,
  DecisionActions,
  DecisionStamp,
  HoldButton,
  IconButton,
  Panel,
  Plate,
  PlateNote,
  Plates,
  Row,
  Sign,
  Signs,
  StampImprint,
  useDecision,
  useWords,
} from '@kavold/ui'
import { useState } from 'react'
import { blockWords } from './blocks.i18n'
import { galleryWords } from './gallery.i18n'

/**
 * The first group reacts to clicks and the second holds disabled counterparts. The disabled hold
 * button and chip get empty handlers, so nothing would happen even if one were called.
 */
export function ButtonStates() {
  const t = useWords(galleryWords)
  const b = useWords(blockWords)
  // One flag drives the pressed button, the pressed chip and the microphone, so a click on one of
  // them flips all three. It starts as true, which makes the pressed look visible before anybody
  // clicks.
  const [chosen, setChosen] = useState(true)
  // The bell is where this number shows, but the hold button, the first chip, the bell itself and
  // the plus button each raise it by one. Approving once and then pressing plus takes the bell
  // from 3 to 5. Nothing lowers it; a fresh mount starts at 3 again.
  const [count, setCount] = useState(3)
  return (
    <Panel title={b('states')}>
      <div className="actions">
        <Button sm icon="eye">
          {t('second')}
        </Button>
        <Button sm kind="quiet">
          {t('quiet')}
        </Button>
        <Button sm kind="stop">
          {t('decline')}
        </Button>
        <HoldButton sm onStamp={() => setCount(count + 1)}>
          {t('approve')}
        </HoldButton>
        <Button to="/bausteine">{b('link')}</Button>
        <Button aria-pressed={chosen} onClick={() => setChosen(!chosen)}>
          {b('pressed')}
        </Button>
        <Chip onClick={() => setCount(count + 1)}>{t('chipOk')}</Chip>
        <Chip pressed={chosen} onClick={() => setChosen(!chosen)}>
          {b('pressed')}
        </Chip>
        <IconButton icon="bell" label={b('bell')} count={count} onClick={() => setCount(count + 1)} />
        <IconButton icon="mic" label={b('mic')} aria-pressed={chosen} onClick={() => setChosen(!chosen)} />
        <IconButton repeats icon="plus" label={b('add')} onClick={() => setCount(count + 1)} />
      </div>
      <div className="actions">
        <Button kind="primary" disabled>
          {t('primary')}
        </Button>
        <Button disabled>{t('second')}</Button>
        <Button kind="stop" disabled>
          {t('decline')}
        </Button>
        <HoldButton icon="stamp" disabled onStamp={() => {}}>
          {t('approve')}
        </HoldButton>
        <Chip disabled onClick={() => {}}>
          {t('chipOk')}
        </Chip>
        <IconButton disabled icon="mic" label={b('mic')} />
      </div>
    </Panel>
  )
}

/**
 * The numbers in the board heads are written by hand and not counted from the rows: 4 stands over
 * four rows and 2 over two. Whoever adds or removes a row has to change its number as well. The
 * mini boards have a head and no rows, so their numbers stand alone.
 */
export function BoardStates() {
  const t = useWords(galleryWords)
  const b = useWords(blockWords)
  // Belongs to the third mini board alone, which starts closed and flips each time it is selected.
  // The second one navigates through its `to` instead and needs no state.
  const [open, setOpen] = useState(false)
  // The id `gallery-pointed` has to stay equal to the `pointAt` of the first plate in SignStates,
  // and unique on the page. Renaming it in one place leaves the plate without its row.
  return (
    <div className="stack">
      <Board>
        <BoardHead title={b('boards')} no={4} />
        <BoardRows>
          <Row
            s="stop"
            title={b('long')}
            meta={b('longMeta')}
            state={t('rowThreeState')}
            val="12.535,50 €"
            chev
            to="/"
          />
          <Row current s="wait" title={b('chosen')} meta={b('chosenMeta')} val="1.284,01 €" chev to="/" />
          <Row id="gallery-pointed" s="ok" title={t('gridRow')} state={t('chipOk')} val="357,00 €" />
          <Row
            small
            s="none"
            title={t('gridRow')}
            meta={t('none')}
            actions={
              <Button sm kind="quiet">
                {t('second')}
              </Button>
            }
          />
        </BoardRows>
        <BoardMore>{b('more')}</BoardMore>
      </Board>
      <Board rows>
        <BoardHead title={b('rows')} no={2} />
        <BoardRows>
          <Row
            rings
            s="wait"
            title={t('rowTwo')}
            meta={t('rowTwoMeta')}
            state={t('rowTwoState')}
            val="1.284,01 €"
            chev
            to="/"
          />
          <Row
            rings
            s="stop"
            title={t('rowThree')}
            meta={t('rowThreeMeta')}
            state={t('rowThreeState')}
            val="742,56 €"
            chev
            to="/"
          />
        </BoardRows>
      </Board>
      <div className="cols three">
        <Board mini>
          <BoardHead title={b('mini')} no={2} />
        </Board>
        <Board mini rings to="/">
          <BoardHead title={b('rings')} no={1} />
        </Board>
        <Board mini open={open} onSelect={() => setOpen(!open)}>
          <BoardHead title={b('open')} no={4} />
        </Board>
      </div>
    </div>
  )
}

/**
 * The signs, plates and imprint at the top are fixed samples. The block at the end changes with
 * the decision and can be played through again after a reset.
 */
export function SignStates() {
  const t = useWords(galleryWords)
  const b = useWords(blockWords)
  // The stamp, its actions and the reason field all work on this one object. That is how a text
  // typed into the field through setReason comes out as the detail of the stamp.
  const d = useDecision()
  // The last block has three cases, tested in this order: a decision was made, a reason is being
  // asked for, or nothing has happened yet. The outcome comes first, so a finished decision shows
  // its stamp even if reasonOpen were still set. Declining takes two steps when a reason is asked
  // for: decide('stop') starts it, and confirmStop or cancelStop ends it from the form.
  return (
    <Panel title={b('signs')}>
      <Signs>
        <Sign s="wait" word={t('chipWait')} by={t('gridRow')} />
        <Sign s="stop" word={b('expired')} />
        <Sign s="unk" word={t('chipUnk')} />
        <Sign s="later" word={b('postponed')} />
        <Sign s="none" amount word="1.948,03 €" by={b('gross')} />
      </Signs>
      <Plates label={b('signs')}>
        <Plate
          s="wait"
          title={t('rowTwo')}
          src={t('rowTwoMeta')}
          state={t('chipWait')}
          pointAt="gallery-pointed"
          to="/"
        />
        <Plate open s="ok" title={t('plateRef')} state={t('plateRefState')} onClick={() => {}} />
      </Plates>
      <Plates reasons label={b('reason')}>
        <Plate s="ok" title={t('plateAmount')} src={t('plateAmountSrc')} state={t('chipOk')} />
        <Plate s="unk" title={t('plateUnknown')} src={t('plateUnknownSrc')} state={t('chipUnk')} />
      </Plates>
      <PlateNote>{t('signSub')}</PlateNote>
      <StampImprint s="stop" seal={t('chipStop')} name={t('stampName')} detail={t('stampDetail')} />
      {d.outcome ? (
        <>
          <DecisionStamp d={d} stamp={{ name: t('stampName'), detail: d.reason }} />
          <DecisionActions d={d}>
            <Button sm onClick={d.reset}>
              {b('undecided')}
            </Button>
          </DecisionActions>
        </>
      ) : d.reasonOpen ? (
        <div className="stack">
          <label>
            {b('reason')}
            <input type="text" value={d.reason} onChange={(event) => d.setReason(event.target.value)} />
          </label>
          <div className="actions">
            <Button kind="stop" onClick={d.confirmStop}>
              {b('declineNow')}
            </Button>
            <Button kind="quiet" onClick={d.cancelStop}>
              {b('cancel')}
            </Button>
          </div>
        </div>
      ) : (
        <div className="actions">
          <HoldButton icon="stamp" onStamp={() => d.decide('ok')}>
            {t('approve')}
          </HoldButton>
          <Button kind="stop" onClick={() => d.decide('stop')}>
            {t('decline')}
          </Button>
          <Button kind="quiet" onClick={() => d.decide('later')}>
            {t('quiet')}
          </Button>
        </div>
      )}
    </Panel>
  )
}
