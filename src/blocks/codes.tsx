import type { ReactNode } from 'react'

/** An invisible separator: it marks the places of codes in a translated sentence and never reaches the screen. */
const mark = '\u2063'

/** Stands for the code at that index while a sentence is being translated. */
export const codeMark = (index: number): string => `${mark}${index}${mark}`

/** The translated sentence with its codes in the code face. */
export const renderCodes = (text: string, values: readonly string[]): ReactNode[] =>
  text.split(new RegExp(`${mark}(\\d+)${mark}`)).map((part, at) =>
    at % 2 === 0 ? (
      part
    ) : (
      <span key={at} className="mono">
        {values[Number(part)] ?? ''}
      </span>
    ),
  )
