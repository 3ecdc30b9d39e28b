/*
 * Draws a table with one row per kind of work and one column per step, where a cell is checked
 * when `may[area][step]` is true. Nothing is kept locally: a change runs the `setMay` command, and
 * the cell follows the `assist` prop. Non-owners see the same table with its cells disabled, and
 * cells that `isFixedAssistCell` picks out stay disabled for the owner too.
 */
import { MatrixCell, Panel, RowHeader, useWords } from '@kavold/ui'
import { useRun } from '../../data/react'
import {
  type AssistArea,
  type AssistSettings,
  type AssistStep,
  assistAreas,
  assistSteps,
  isFixedAssistCell,
} from '../../data/records/workspace'
import { checkAidWords } from './check-aid.i18n'

interface RightsPanelProps {
  readonly assist: AssistSettings
  readonly isOwner: boolean
}

/** What the assistant may do for each kind of work. */
export function RightsPanel({ assist: { may }, isOwner }: RightsPanelProps) {
  // Word keys are put together from the area and step names, so a new entry in either list needs
  // its own words under each of these prefixes.
  const t = useWords(checkAidWords)
  const run = useRun()
  // The new state picks the message: switching on says `maySaid_on`, filled with the same area and
  // step that the command gets.
  const allow = (area: AssistArea, step: AssistStep, on: boolean) =>
    run(({ commands }) => commands.assist.setMay(area, step, on), {
      say: t(on ? 'maySaid_on' : 'maySaid_off', { work: t(`work_${area}`), part: t(`part_${step}`) }),
    })
  return (
    <Panel title={t('mayTitle')} sub={t('maySub')}>
      <table className="matrix" aria-label={t('mayAria')}>
        <thead>
          <tr>
            <th scope="col">{t('mayWork')}</th>
            {assistSteps.map((step) => (
              <th key={step} scope="col">
                {t(`may_${step}`)}
              </th>
            ))}
          </tr>
        </thead>
        <tbody>
          {assistAreas.map((area) => (
            <tr key={area}>
              <RowHeader title={t(`work_${area}`)} meta={t(`workMeta_${area}`)} />
              {assistSteps.map((step) => (
                <MatrixCell
                  key={step}
                  name={t(`cell_${area}_${step}`)}
                  title={t(`cell_${area}_${step}`)}
                  checked={may[area][step]}
                  disabled={!isOwner || isFixedAssistCell(area, step)}
                  onChange={(on) => allow(area, step, on)}
                />
              ))}
            </tr>
          ))}
        </tbody>
      </table>
      <p className="small muted">{t('mayNote')}</p>
    </Panel>
  )
}
