import type { Props } from '../props'

type MatrixCellProps = Props<{
  /** Says the row and the column, for those who don't see them. */
  name: string
  /** Shown to a pointer that rests on the cell. */
  title?: string
  checked: boolean
  disabled?: boolean
  onChange: (checked: boolean) => void
}>

/** What is on or off in a row of a matrix, for the thing that its column names. */
export const MatrixCell = ({ name, title, checked, disabled, onChange }: MatrixCellProps) => (
  <td className="c">
    <label title={title}>
      <input
        type="checkbox"
        aria-label={name}
        checked={checked}
        disabled={disabled}
        onChange={({ target }) => onChange(target.checked)}
      />
    </label>
  </td>
)
