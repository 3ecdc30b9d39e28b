/*
 * Shows the offers page before a first offer exists: three steps with their progress, the button
 * to write one, and the sample rows of `empty-board`. Progress is read from the world and not kept
 * here, so the first two steps follow the records. With `example` the page is a specimen inside a
 * firm that has offers already, and a line above the columns says so.
 */
import { Board, BoardHead, BoardMore, Button, Chip, MainHead, Panel, useOverlay, useWords } from '@kavold/ui'
import { FactList } from '../blocks/fact-list'
import { SpecimenLine } from '../blocks/specimen'
import { titleWords } from '../browser/titles.i18n'
import { useWorld } from '../data/react'
import { SampleBoard } from './empty-board'
import { leerWords } from './leer.i18n'

/** The offers before the first one: three steps, and a sample of what comes of them. */
export function EmptyOffers({ example = false }: { readonly example?: boolean }) {
  const t = useWords(leerWords)
  const titles = useWords(titleWords)
  return (
    <>
      <MainHead title={titles('angebote')} sub={t('sub')} />
      <div className="stack">
        {example && <SpecimenLine>{t('example')}</SpecimenLine>}
        <div className="cols">
          <Panel title={t('firstTitle')} sub={t('firstSub')}>
            <p>{t('firstText')}</p>
            <FirstSteps example={example} />
            <WriteFirst />
          </Panel>
          <Board>
            <BoardHead title={t('sampleTitle')} sub={t('sampleSub')} no={4} />
            <SampleBoard />
            <BoardMore>{t('sampleNote')}</BoardMore>
          </Board>
        </div>
      </div>
    </>
  )
}

function FirstSteps({ example }: { readonly example: boolean }) {
  const t = useWords(leerWords)
  const hasPrices = useWorld((world) => world.priceBook.size > 0)
  const hasCustomers = useWorld((world) => world.customers.size > 0)
  // With prices and customers present, steps 1 and 2 are done and step 3 is open. With `example`
  // the same world leaves step 2 open, so existing customers don't tick it off. Step 3 is open in
  // either case, because the page stands for the time before the first offer.
  const steps = [
    { id: '1', title: t('step1'), meta: t('step1Meta'), done: hasPrices },
    { id: '2', title: t('step2'), meta: t('step2Meta'), done: hasCustomers && !example },
    { id: '3', title: t('step3'), meta: t('step3Meta'), done: false },
  ]
  // `done` is taken out here, so a fact carries the chip as its `value` and not the bare flag.
  return <FactList facts={steps.map(({ done, ...step }) => ({ ...step, value: <StepChip done={done} /> }))} />
}

function StepChip({ done }: { readonly done: boolean }) {
  const t = useWords(leerWords)
  return (
    <Chip s={done ? 'ok' : 'none'} icon={done ? 'check' : 'dash'}>
      {t(done ? 'done' : 'todo')}
    </Chip>
  )
}

/** An offer begins with its customer. */
function WriteFirst() {
  const t = useWords(leerWords)
  const { open } = useOverlay()
  return (
    <div className="actions">
      <Button kind="primary" icon="plus" onClick={() => open('ov-new-offer')}>
        {t('write')}
      </Button>
    </div>
  )
}
