/** From where to where something stands in the window, in pixels from its top. */
export interface Span {
  readonly top: number
  readonly bottom: number
}

/** What stays free between two things. */
const gap = 12

/** How far something must rise to cover none of the others. It stays where it is if its place would lie above `highest`. */
export function riseClear({ top, bottom }: Span, others: readonly Span[], highest: number): number {
  let rise = 0
  for (const other of [...others].sort((a, b) => b.bottom - a.bottom)) {
    const isCovered = other.bottom > top - rise && other.top < bottom - rise
    if (isCovered) rise = bottom - other.top + gap
  }
  return top - rise < highest ? 0 : rise
}
