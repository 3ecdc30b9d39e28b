/**
 * Renders a labelled select whose value the caller holds. It shows `chosen` and reports a pick by
 * id through `onChoose`, so the choice moves only once the caller passes the new id back.
 */
interface CustomerFieldProps {
  readonly label: string
  readonly customers: readonly { readonly id: string; readonly name: string }[]
  readonly chosen: string
  readonly onChoose: (id: string) => void
  /** Where its dialog begins. */
  readonly autoFocus?: boolean
}

/** Chooses one of several customers. */
export function CustomerField({ label, customers, chosen, onChoose, autoFocus }: CustomerFieldProps) {
  return (
    <label>
      {label}
      <select
        data-autofocus={autoFocus ? '' : undefined}
        value={chosen}
        onChange={({ target }) => onChoose(target.value)}
      >
        {customers.map(({ id, name }) => (
          <option key={id} value={id}>
            {name}
          </option>
        ))}
      </select>
    </label>
  )
}
