import {
  Board,
  BoardHead,
  Button,
  EffectList,
  GridWrap,
  KeyValueRows,
  LightLabel,
  Notice,
  Panel,
  Slot,
  Strip,
  StripCell,
  Timeline,
  TimelineRow,
  useWords,
} from '@kavold/ui'
import { blockWords } from './blocks.i18n'
import { galleryWords } from './gallery.i18n'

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
