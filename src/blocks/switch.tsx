interface SwitchProps {
  readonly label: string
  /** Goes on for those who hear the label. */
  readonly hidden?: string | undefined
  readonly checked: boolean
  readonly disabled?: boolean
  readonly onChange: (checked: boolean) => void
}

/** Something that is on or off, with its words beside it. */
export function Switch({ label, hidden, checked, disabled = false, onChange }: SwitchProps) {
  return (
    <label className="opt">
      <span>
        {label}
        {hidden && <span className="vh">{hidden}</span>}
      </span>
      <input
        type="checkbox"
        role="switch"
        checked={checked}
        disabled={disabled}
        onChange={({ target }) => onChange(target.checked)}
      />
    </label>
  )
}
