/*
 * Shows two grid samples: a fixed grid of lights and a notification matrix whose boxes can be
 * toggled. The matrix splits its data, with ids, titles and locks in a constant and only the
 * booleans in state; rows are matched by position between the two.
 */
import {
  GridRow,
  GridWrap,
  LightCell,
  LightGrid,
  type MatrixRow,
  NotificationMatrix,
  Panel,
  RowHeader,
  useToast,
  useWords,
} from '@kavold/ui'
import { useState } from 'react'
import { galleryWords } from './gallery.i18n'

/**
 * The head's four columns match the row header plus three cells, so a new column needs a cell in
 * the row too.
 */
export function GridPanel() {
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

/**
 * The titles are word keys, translated on render. The const assertion keeps them literal for t,
 * while satisfies still checks the shape against MatrixRow.
 */
const firstValues = [
  { id: 'one', title: 'matrixOne', values: [true, true, false] },
  { id: 'two', title: 'matrixTwo', values: [true, false, true] },
  { id: 'three', title: 'matrixThree', values: [true, true, true], locked: true },
] as const satisfies readonly MatrixRow[]

export function MatrixPanel() {
  const t = useWords(galleryWords)
  const [values, setValues] = useState<readonly (readonly boolean[])[]>(firstValues.map((row) => row.values))
  // Finds the row by its id at the same position and copies it through with(), leaving the old
  // array untouched: ('two', 1, true) turns [true, false, true] into [true, true, true].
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
