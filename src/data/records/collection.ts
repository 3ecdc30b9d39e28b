/** Records by their id, in the order in which they came in; replacing one keeps its place. No id, no record. */
export interface Collection<T> extends ReadonlyMap<string, T> {
  get(id: string | null | undefined): T | undefined
}
