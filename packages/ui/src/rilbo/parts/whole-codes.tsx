import type { ReactNode } from 'react'

/** Figures that hyphens join to capitals, as in R-2026-0147, and amounts with their sign, as in +€500.00. */
const code = /(\p{Lu}+(?:-\d+)+|[+−-]€[\d.,]*\d)/u

/** Keeps each code of a text on one line. Browsers would break it after its hyphens or its sign. */
export function wholeCodes(content: ReactNode): ReactNode {
  if (typeof content !== 'string' || !code.test(content)) return content
  const parts = content.split(code).map((part, place) =>
    place % 2 === 0 ? (
      part
    ) : (
      <span key={place} className="whole">
        {part}
      </span>
    ),
  )
  // One element, since the text may stand beside a light.
  return <span>{parts}</span>
}
