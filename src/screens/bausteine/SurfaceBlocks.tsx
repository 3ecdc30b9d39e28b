import {
  Board,
  BoardHead,
  BoardMore,
  BoardRows,
  Button,
  Chip,
  DecisionActions,
  DecisionStamp,
  EffectList,
  GridWrap,
  HoldButton,
  IconButton,
  KeyValueRows,
  LightLabel,
  Notice,
  Panel,
  Plate,
  PlateNote,
  Plates,
  Row,
  Sign,
  Signs,
  Slot,
  StampImprint,
  Strip,
  StripCell,
  Timeline,
  TimelineRow,
  useDecision,
  useWords,
} from '@kavold/ui'
import { useState } from 'react'
import { blockWords } from './blocks.i18n'
import { galleryWords } from './gallery.i18n'

export function ButtonStates() {
  const t = useWords(galleryWords)
  const b = useWords(blockWords)
  const [chosen, setChosen] = useState(true)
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
        <IconButton icon="bell" label={b('bell')} count={count} onClick={() => setCount(count + 1)} />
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
      </div>
    </Panel>
  )
}

export function BoardStates() {
  const t = useWords(galleryWords)
  const b = useWords(blockWords)
  const [open, setOpen] = useState(false)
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

export function SignStates() {
  const t = useWords(galleryWords)
  const b = useWords(blockWords)
  const d = useDecision()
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

export function FactBlocks() {
  const t = useWords(galleryWords)
  const b = useWords(blockWords)
  return (
    <Panel title={b('facts')}>
      <KeyValueRows
        rows={[
          { dt: b('customer'), dd: t('gridRow') },
          { dt: b('net'), dd: '1.079,00 €', num: true },
          { dt: b('proof'), dd: 'TS-4K7M-Q2', num: true, mono: true },
        ]}
      />
      <Notice s="wait" title={b('note')} actions={<Button sm>{t('second')}</Button>}>
        <p>{b('noteText')}</p>
      </Notice>
      <Notice quiet s="stop" title={b('expired')}>
        <p>{b('noteText')}</p>
      </Notice>
      <Panel well>
        <EffectList
          items={[
            { icon: 'send', text: b('effectSend') },
            { icon: 'lock', text: b('effectLock') },
          ]}
        />
      </Panel>
      <Timeline label={b('facts')}>
        <TimelineRow when="4.10. 19:22" s="none" title={b('opened')}>
          {b('openedText')}
        </TimelineRow>
        <TimelineRow when="1.10. 10:14" s="wait" title={b('sent')} />
      </Timeline>
      <Slot bar>
        <b>{b('loading')}</b>
        <p>{b('loadingText')}</p>
      </Slot>
    </Panel>
  )
}

export function FigureBlocks() {
  const t = useWords(galleryWords)
  const b = useWords(blockWords)
  return (
    <div>
      <Strip steps label={b('path')}>
        <StripCell lab={b('offersOpen')} eur="5.732,23 €" meta={t('none')} to="/" />
        <StripCell lab={b('invoicesOpen')} eur="5.667,97 €" to="/" />
        <StripCell lab={b('paid')} eur="20.615,33 €" to="/" />
      </Strip>
      <Strip tight label={b('figures')}>
        <StripCell s="wait" lab={b('sent')} eur="642,60 €" />
        <StripCell s="sign" lab={t('chipSign')} eur="3.712,80 €" />
        <StripCell s="stop" glyph="x" lab={b('expired')} eur="1.511,30 €" meta={b('gross')} />
      </Strip>
      <Board>
        <BoardHead title={t('tabOne')} no={2} />
        <GridWrap>
          <table className="ledger" aria-label={t('tabOne')}>
            <thead>
              <tr>
                <th scope="col">{t('tabOne')}</th>
                <th scope="col">{b('customer')}</th>
                <th scope="col">{b('state')}</th>
                <th scope="col">{b('due')}</th>
                <th scope="col" className="num">
                  {b('gross')}
                </th>
              </tr>
            </thead>
            <tbody>
              <tr className="is-on">
                <td>
                  <button type="button" className="rowbtn" aria-current="true">
                    R-2026-0147
                  </button>
                </td>
                <td>{t('gridRow')}</td>
                <td>
                  <LightLabel s="sug">{t('sug')}</LightLabel>
                  <small>{t('rowTwoState')}</small>
                </td>
                <td>16.10.</td>
                <td className="num">1.284,01 €</td>
              </tr>
              <tr>
                <td>
                  <button type="button" className="rowbtn">
                    R-2026-0139
                  </button>
                </td>
                <td>Café Marlene</td>
                <td>
                  <LightLabel s="stop">{t('stop')}</LightLabel>
                </td>
                <td>18.9.</td>
                <td className="num">742,56 €</td>
              </tr>
            </tbody>
          </table>
        </GridWrap>
      </Board>
    </div>
  )
}

export function FieldBlocks() {
  const t = useWords(galleryWords)
  const b = useWords(blockWords)
  return (
    <Panel title={b('fields')}>
      <div className="pair">
        <label>
          {b('customer')}
          <select>
            <option>{t('gridRow')}</option>
            <option>Café Marlene</option>
          </select>
        </label>
        <label>
          {b('quantity')}
          <input type="text" defaultValue="15,5" aria-invalid="true" />
        </label>
      </div>
      <label>
        {b('yourNote')}
        <textarea placeholder={b('inside')} />
      </label>
      <div>
        <label className="opt">
          <span>
            <b>{b('follow')}</b>
            <span className="meta">{t('stepSendMeta')}</span>
          </span>
          <input type="checkbox" role="switch" defaultChecked />
        </label>
        <label className="opt">
          <span>{b('fixed')}</span>
          <input type="checkbox" role="switch" disabled />
        </label>
        <label className="opt">
          <span>{t('matrixOne')}</span>
          <input type="checkbox" defaultChecked />
        </label>
      </div>
    </Panel>
  )
}
