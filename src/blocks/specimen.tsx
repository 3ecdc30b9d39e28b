/*
 * Sets a chip with the reader's word for an example before the given content, in one small
 * paragraph. The words aren't exported and serve this component alone.
 */
import { Chip, defineWords, useWords } from '@kavold/ui'
import type { ReactNode } from 'react'
import './specimen.css'

const specimenWords = defineWords({
  en: { chip: 'Example' },
  de: { chip: 'Beispiel' },
  tr: { chip: 'Örnek' },
})

/** Marks a sample or specimen text. */
export function SpecimenLine({ children }: { readonly children: ReactNode }) {
  const t = useWords(specimenWords)
  return (
    <p className="small specimen">
      <Chip>{t('chip')}</Chip>
      <span>{children}</span>
    </p>
  )
}
