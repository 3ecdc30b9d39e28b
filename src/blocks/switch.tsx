import type { ReactNode } from 'react'

interface SwitchInputProps {
  /** What is switched, for those who don't see what stands beside it. */
  readonly name?: string | undefined
  readonly checked: boolean
  readonly disabled?: boolean
  readonly onChange: (checked: boolean) => void
}

/** The switch alone, where its words stand in a row with other things. */
export const SwitchInput = ({ name, checked, disabled = false, onChange }: SwitchInputProps) => (
  <input
    type="checkbox"
    role="switch"
    aria-label={name}
    checked={checked}
    disabled={disabled}
    onChange={({ target }) => onChange(target.checked)}
  />
)

interface SwitchProps extends SwitchInputProps {
  readonly label: ReactNode
  /** Goes on for those who hear the label. */
  readonly hidden?: string | undefined
}

/** Something that is on or off, with its words beside it. */
export const Switch = ({ label, hidden, ...input }: SwitchProps) => (
  <label className="opt">
    <span>
      {label}
      {hidden && <span className="vh">{hidden}</span>}
    </span>
    <SwitchInput {...input} />
  </label>
)
