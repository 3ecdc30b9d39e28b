/*
 * Draws what a screen shows in a new workspace: a panel with one step to take, and a sample board
 * beside it. The screen decides the area, and the area picks the words and the button's target
 * together. `Sample` frames the rows with words of `emptyWords`, while `SampleBoard` takes its
 * rows from `leerWords`, so that the empty offers page can show the same ones.
 */
import { Board, BoardHead, BoardMore, BoardRows, Button, MainHead, Panel, Row, useWords } from '@kavold/ui'
import { useTexts } from '../blocks/format'
import { SpecimenLine } from '../blocks/specimen'
import { useScreen } from '../browser/place'
import { titleWords } from '../browser/titles.i18n'
import { emptyWords } from './empty.i18n'
import { emptyArea, emptyAreaTarget } from './empty-area'
import { leerWords } from './leer.i18n'

/** The one next step in a new workspace, and beside it what the screen will hold one day. */
export function EmptyBoard({
  heading = true,
  phone = false,
}: {
  readonly heading?: boolean
  readonly phone?: boolean
}) {
  const t = useWords(emptyWords)
  const screen = useScreen()
  const title = useWords(titleWords)(screen)
  // On `rechnungen` the area is `invoices`, which gives `invoicesTitle`, `invoicesText`,
  // `invoicesAct` and the target `/rechnung`. A screen without an area falls back to the offers.
  const area = emptyArea(screen) ?? 'offers'
  const content = (
    <>
      <Panel title={t(`${area}Title`)}>
        <p>{t(`${area}Text`)}</p>
        <div className="actions">
          <Button kind="primary" to={emptyAreaTarget[area]}>
            {t(`${area}Act`)}
          </Button>
        </div>
      </Panel>
      <Sample />
    </>
  )
  // The phone gets neither the heading nor the line above the columns, so `heading` has no effect
  // here. The foot of the sample still carries the note.
  if (phone) return <div className="stack">{content}</div>
  return (
    <>
      {heading && <MainHead title={title} sub={t('lead')} />}
      <div className="stack">
        <SpecimenLine>{t('sampleNote')}</SpecimenLine>
        <div className="cols">{content}</div>
      </div>
    </>
  )
}

function Sample() {
  const t = useWords(emptyWords)
  return (
    <Board>
      <BoardHead title={t('sampleTitle')} sub={t('sampleSub')} no={4} />
      <SampleBoard />
      <BoardMore>{t('sampleNote')}</BoardMore>
    </Board>
  )
}

/** The road of an offer to its payment, in four made-up rows. */
export function SampleBoard() {
  const { t, format } = useTexts(leerWords)
  return (
    <BoardRows>
      <Row s="wait" title={t('row1')} meta={t('row1Meta')} val={format.money(120_000)} />
      <Row s="ok" title={t('row2')} meta={t('row2Meta')} val={t('row2Val')} />
      <Row s="ok" title={t('row3')} meta={t('row3Meta')} val="R-0001" />
      <Row s="sug" title={t('row4')} meta={t('row4Meta')} val={t('row4Val')} />
    </BoardRows>
  )
}
