/*
 * Lays out sample blocks for facts, figures and form fields. Texts come from two word sets, read
 * as t for the gallery's words and b for the block words, while amounts, dates and document
 * numbers are literals already formatted in the German way. The facts and figures hold no state.
 * Among the fields, the native inputs keep their own values in the DOM, and only the segment
 * control is driven by React state.
 */
import {
  Board,
  BoardHead,
  Button,
  EffectList,
  KeyValueRows,
  Ledger,
  LedgerCell,
  LedgerGroup,
  LedgerRow,
  Notice,
  Panel,
  Slot,
  StateCell,
  Strip,
  StripCell,
  Timeline,
  TimelineRow,
  useWords,
} from '@kavold/ui'
import { useState } from 'react'
import { BarRow, Bars } from '../../blocks/bars'
import { Segments } from '../../blocks/segments'
import { blockWords } from './blocks.i18n'
import { galleryWords } from './gallery.i18n'

/**
 * Everything here is fixed, down to the bar widths, which are set by hand and not worked out from
 * the amounts: 5.732,23 is about 28 percent of 20.615,33 and is drawn with 30 against 100.
 * Changing an amount therefore leaves its bar unchanged.
 */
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
      <Bars label={b('figures')}>
        <BarRow label={b('offersOpen')} small={b('sent')} width={30} value="5.732,23 €" />
        <BarRow label={b('paid')} width={100} value="20.615,33 €" />
      </Bars>
      <Slot bar>
        <b>{b('loading')}</b>
        <p>{b('loadingText')}</p>
      </Slot>
    </Panel>
  )
}

/**
 * The ledger has six columns, and each part has to fill them. The group spans 5 and adds one
 * amount cell; each row brings its name and five cells. A new column means a wider span and one
 * more cell per row.
 */
export function FigureBlocks() {
  const t = useWords(galleryWords)
  const b = useWords(blockWords)
  // The sample amounts agree with each other and should be changed together. The group's 2.026,57
  // is the sum of the gross amounts 1.284,01 and 742,56, and each gross is the net plus 19
  // percent: 1.079,00 gives 1.284,01 and 624,00 gives 742,56. The first row is shown as selected
  // with an empty handler, so clicking it changes nothing here.
  return (
    <div>
      <Strip steps label={b('path')}>
        <StripCell lab={b('offersOpen')} eur="5.732,23 €" meta={t('none')} to="/" />
        <StripCell lab={b('invoicesOpen')} eur="5.667,97 €" to="/" />
        <StripCell lab={b('paid')} eur="20.615,33 €" to="/" />
      </Strip>
      <Strip tight narrow="brief" label={b('figures')}>
        <StripCell s="wait" lab={b('sent')} eur="642,60 €" />
        <StripCell s="sign" lab={t('chipSign')} eur="3.712,80 €" />
        <StripCell s="stop" glyph="x" lab={b('expired')} eur="1.511,30 €" meta={b('gross')} />
      </Strip>
      <Strip narrow="pairs" label={b('path')}>
        <StripCell lab={b('offersOpen')} eur="5.732,23 €" meta={t('none')} />
        <StripCell lab={b('paid')} eur="20.615,33 €" />
      </Strip>
      <Board>
        <BoardHead title={t('tabOne')} no={2} />
        <Ledger
          label={t('tabOne')}
          columns={[t('tabOne'), b('customer'), b('state'), b('due'), { end: b('net') }, { end: b('gross') }]}
        >
          <LedgerGroup title={b('invoicesOpen')} note={b('noteText')} span={5}>
            <LedgerCell as="amount">2.026,57 €</LedgerCell>
          </LedgerGroup>
          <LedgerRow name="R-2026-0147" about={b('effectSend')} selected onSelect={() => {}}>
            <LedgerCell as="party">{t('gridRow')}</LedgerCell>
            <StateCell s="sug" word={t('sug')} line={t('rowTwoState')} />
            <LedgerCell as="side">16.10.</LedgerCell>
            <LedgerCell as="rest" num>
              1.079,00 €
            </LedgerCell>
            <LedgerCell as="amount">1.284,01 €</LedgerCell>
          </LedgerRow>
          <LedgerRow s="stop" word={t('stop')} name="R-2026-0139" to="/">
            <LedgerCell as="party">Café Marlene</LedgerCell>
            <LedgerCell as="state" label={b('state')}>
              {b('opened')}
            </LedgerCell>
            <LedgerCell as="fact" label={b('due')} small={b('expired')}>
              18.9.
            </LedgerCell>
            <LedgerCell as="rest" num>
              624,00 €
            </LedgerCell>
            <LedgerCell as="amount">742,56 €</LedgerCell>
          </LedgerRow>
        </Ledger>
      </Board>
    </div>
  )
}

export function FieldBlocks() {
  const t = useWords(galleryWords)
  const b = useWords(blockWords)
  // The union is spelled out because useState('sent') alone would infer string. It ties the state
  // to the two option values, so a third option needs its value added here as well.
  const [state, setState] = useState<'sent' | 'paid'>('sent')
  // The native fields use defaultValue and defaultChecked, so they can be edited without a
  // handler, and a new render does not reset them. The quantity is marked invalid for good to show
  // that look; nothing checks the input. Both radios share the name bs-job, which makes them
  // exclude each other, so another group in the same document needs a different name. The disabled
  // boxes appear once off and once on, to show both looks.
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
        <label className="opt">
          <span>{b('fixed')}</span>
          <input type="checkbox" disabled defaultChecked />
        </label>
      </div>
      <div className="optrow col" role="group" aria-label={b('workIs')}>
        <label className="opt boxed">
          <input type="radio" name="bs-job" defaultChecked />
          <span>{b('opened')}</span>
          <span className="meta">{b('sent')}</span>
        </label>
        <label className="opt boxed">
          <input type="radio" name="bs-job" />
          <span>{b('expired')}</span>
        </label>
      </div>
      <div className="choice">
        <span className="lab">{b('state')}</span>
        <Segments
          label={b('state')}
          options={[
            { value: 'sent', text: b('sent') },
            { value: 'paid', text: b('paid') },
          ]}
          chosen={state}
          onChoose={setState}
        />
      </div>
    </Panel>
  )
}
