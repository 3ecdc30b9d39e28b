import { wholeCodes } from '@kavold/ui'
import type { ReactNode } from 'react'
import { letterLines } from './letter-lines'
import './letter-text.css'

interface LetterTextProps {
  readonly text: string
  /** Puts what the text names in its places, line by line. */
  readonly fill?: ((line: string) => ReactNode) | undefined
}

/** The text of a letter or mail, with its greeting, its closing and its name on lines of their own. */
export const LetterText = ({ text, fill = wholeCodes }: LetterTextProps) =>
  letterLines(text).map((line, place) => (
    <span key={place} className="letter-line">
      {fill(line)}
    </span>
  ))
