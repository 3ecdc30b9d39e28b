/**
 * A controlled select over pairs of id and name: it keeps no choice of its own, but hands the
 * picked id to `onChoose` and shows it once the parent passes it back as `chosen`.
 */
interface CustomerFieldProps {
  readonly label: string
  readonly customers: readonly { readonly id: string; readonly name: string }[]
  readonly chosen: string
  readonly onChoose: (id: string) => void
}

export function CustomerField({ label, customers, chosen, onChoose }: CustomerFieldProps) {
  return (
    <label className="customer-field">
      {label}
      <select value={chosen} onChange={(event) => onChoose(event.target.value)}>
        {customers.map(({ id, name }) => (
          <option key={id} value={id}>
            {name}
          </option>
        ))}
      </select>
    </label>
  )
}
