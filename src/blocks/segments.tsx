interface SegmentsProps<Value extends string | number> {
  readonly label: string
  readonly options: readonly { readonly value: Value; readonly text: string }[]
  /** Presses none of them when it is no option. */
  readonly chosen: Value | undefined
  readonly disabled?: boolean
  readonly onChoose: (value: Value) => void
}

/** A few choices side by side, of which one is pressed. */
export function Segments<Value extends string | number>({
  label,
  options,
  chosen,
  disabled,
  onChoose,
}: SegmentsProps<Value>) {
  return (
    <div className="seg" role="group" aria-label={label}>
      {options.map(({ value, text }) => (
        <button
          key={value}
          type="button"
          aria-pressed={value === chosen}
          disabled={disabled}
          onClick={() => value !== chosen && onChoose(value)}
        >
          {text}
        </button>
      ))}
    </div>
  )
}
