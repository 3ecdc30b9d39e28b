/*
 * Shows in one table where the amounts of an offer-based draft come from. `invoiceSource` supplies
 * two groups: the offer's lines and the handovers. Each group opens with a total row, and both
 * kinds of line end in `SourceRow`, which fixes the four columns. The table is for reading only:
 * its checkboxes are disabled and mirror what the source says.
 */
import { Board, BoardHead, BoardMore, Chip, GridWrap } from '@kavold/ui'
import type { ReactNode } from 'react'
import { useFormat, useTexts } from '../../blocks/format'
import type { Invoice } from '../../data/records/invoices'
import type { Handover } from '../../data/records/jobs'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { invoiceSource, type SourceLine } from '../../data/views/invoices/invoice-source'
import { positionNumbers } from '../../documents/position-numbers'
import { qtyWithUnit } from '../../documents/units'
import { invoiceScreenWords } from './invoice-screen.i18n'

interface OfferSourceTableProps {
  readonly invoice: Invoice
  readonly world: World
}

/** What a draft from an offer rests on: the lines that were ordered, and the work proven on site. */
export function OfferSourceTable({ invoice, world }: OfferSourceTableProps) {
  const { t, format } = useTexts(invoiceScreenWords)
  const source = invoiceSource(world, invoice)
  // An invoice without such a source shows no board. The return has to stay below the hook call,
  // so that hooks run in the same order on each render.
  if (!source) return null
  // The group totals are taken as delivered, not added up here. The count in the board's head
  // covers lines and handovers but not the group rows: 3 lines and 2 handovers give 5.
  const { offer, lines, ordered, handovers, handoverNetCents } = source
  // Runs parallel to `lines` and is read by the same index, so neither list may be filtered or
  // sorted on its own.
  const numbers = positionNumbers(lines.map(({ line }) => line))
  // Undefined for an offer without a confirmation. With one, the first row shows the confirmation
  // chip in place of its position number, and the second row goes on with `numbers[1]`. Without
  // one, the first row shows `numbers[0]`.
  const confirmedOn = offer.confirmation && format.date(stampDate(offer.confirmation.at))
  return (
    <Board>
      <BoardHead title={t('sourceTitle')} sub={t('sourceSub')} no={lines.length + handovers.length} />
      <GridWrap>
        <table className="ledger source" aria-label={t('sourceTable')}>
          <thead>
            <tr>
              <th>
                <span className="vh">{t('colChosen')}</span>
              </th>
              <th>{t('colLine')}</th>
              <th>{t('colBasis')}</th>
              <th className="num">{t('colNet')}</th>
            </tr>
          </thead>
          <tbody>
            <GroupRow
              name={t('groupOffer', { number: offer.number })}
              note={t('groupOfferNote', { n: ordered.count })}
              netCents={ordered.netCents}
            />
            {lines.map((sourceLine, place) => (
              <OfferLineRow
                key={sourceLine.line.id}
                {...sourceLine}
                basis={
                  place === 0 && confirmedOn ? (
                    <Chip s="sign" icon="pen">
                      {t('confirmedOn', { date: confirmedOn })}
                    </Chip>
                  ) : (
                    t('positionN', { n: numbers[place] })
                  )
                }
              />
            ))}
            {handovers.length > 0 && (
              <GroupRow name={t('groupZarp')} note={t('groupZarpNote')} netCents={handoverNetCents} />
            )}
            {handovers.map((handover) => (
              <HandoverRow key={handover.id} handover={handover} />
            ))}
          </tbody>
        </table>
      </GridWrap>
      <BoardMore>{t('sourceFoot')}</BoardMore>
    </Board>
  )
}

/**
 * The heading spans three columns and the amount takes the fourth, so the span has to change along
 * with the columns of the table head.
 */
function GroupRow({
  name,
  note,
  netCents,
}: {
  readonly name: string
  readonly note: string
  readonly netCents: number
}) {
  const format = useFormat()
  return (
    <tr className="grp">
      <th colSpan={3} scope="rowgroup">
        {name} <span className="muted">{note}</span>
      </th>
      <td className="num">{format.money(netCents)}</td>
    </tr>
  )
}

function OfferLineRow({ line, counts, netCents, basis }: SourceLine & { readonly basis: ReactNode }) {
  const format = useFormat()
  // A missing note becomes an empty string and is filtered out below, so the quantity stands alone
  // without a trailing comma.
  const details = [qtyWithUnit(line.qtyMilli, line.unit, format.lang), line.note ? format.text(line.note) : '']
  return (
    <SourceRow
      text={format.text(line.text)}
      detail={details.filter((detail) => detail !== '').join(', ')}
      isChosen={counts}
      basis={basis}
      netCents={netCents}
    />
  )
}

/**
 * The kind `extra` is shown as approved, with the name and date of approval as its detail. Any
 * other kind is shown as proven, with its own detail if it has one. Neither is ticked, since
 * `isChosen` is fixed to false here.
 */
function HandoverRow({ handover }: { readonly handover: Handover }) {
  const { t, format } = useTexts(invoiceScreenWords)
  // `approvedBy` is renamed to `name` because that is the placeholder that the text takes.
  const { kind, title, detail, on, approvedBy: name, netCents } = handover
  const isExtra = kind === 'extra'
  return (
    <SourceRow
      text={format.text(title)}
      detail={isExtra ? t('approvedBy', { name, date: format.date(on) }) : detail && format.text(detail)}
      isChosen={false}
      basis={
        <Chip s={isExtra ? 'sign' : 'ok'} icon={isExtra ? 'pen' : 'check'}>
          {t(isExtra ? 'approved' : 'proven')}
        </Chip>
      }
      netCents={netCents}
    />
  )
}

interface SourceRowProps {
  readonly text: string
  readonly detail: string | undefined
  readonly isChosen: boolean
  readonly basis: ReactNode
  readonly netCents: number
}

/**
 * Expects `text` and `detail` ready for display, as the callers have already run them through the
 * format. The visually hidden words name the row and say whether it is chosen, which gives the
 * checkbox a label for screen readers.
 */
function SourceRow({ text, detail, isChosen, basis, netCents }: SourceRowProps) {
  const { t, format } = useTexts(invoiceScreenWords)
  return (
    <tr>
      <td>
        <label>
          <input type="checkbox" checked={isChosen} disabled readOnly />
          <span className="vh">{t(isChosen ? 'chosenWord' : 'notChosenWord', { text })}</span>
        </label>
      </td>
      <td>
        <b>{text}</b>
        {detail && <small>{detail}</small>}
      </td>
      <td>{basis}</td>
      <td className="num">{format.money(netCents)}</td>
    </tr>
  )
}
