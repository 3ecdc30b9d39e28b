/*
 * Draws a table of checkboxes, one row per event and one column per channel. It keeps no state: a
 * toggle goes up through onToggle with the row's id and the channel's position, and the box
 * changes once the caller passes new values.
 */
import type { ReactNode } from 'react'
import { RowHeader } from '../board/light-grid'
import { useKitWords } from '../i18n/use-words'
import type { Props } from '../props'
import { MatrixCell } from './matrix-cell'

export type MatrixRow = Props<{
  /**
   * Keys the row, and stands in for the title in a checkbox's spoken name when the title isn't a
   * string.
   */
  id: string
  title: ReactNode
  meta?: ReactNode
  /** One for each channel. */
  values: readonly boolean[]
  locked?: boolean
}>

interface NotificationMatrixProps {
  label: string
  /**
   * Matched to each row's values by position; a row with too few values shows the rest unchecked.
   * Names serve as keys, so they must differ.
   */
  channels: readonly string[]
  rows: readonly MatrixRow[]
  onToggle: (id: string, channel: number, checked: boolean) => void
}

/** Which event is told on which channel. */
export function NotificationMatrix({ label, channels, rows, onToggle }: NotificationMatrixProps) {
  const t = useKitWords()
  return (
    <table className="matrix" aria-label={label}>
      <thead>
        <tr>
          <th scope="col">{t('event')}</th>
          {channels.map((channel) => (
            <th key={channel} scope="col">
              {channel}
            </th>
          ))}
        </tr>
      </thead>
      <tbody>
        {rows.map(({ id, title, meta, values, locked }) => (
          <tr key={id}>
            <RowHeader title={title} meta={meta} />
            {channels.map((channel, place) => (
              <MatrixCell
                key={channel}
                name={`${typeof title === 'string' ? title : id}: ${channel}`}
                checked={values[place] ?? false}
                disabled={locked}
                onChange={(checked) => onToggle(id, place, checked)}
              />
            ))}
          </tr>
        ))}
      </tbody>
    </table>
  )
}
