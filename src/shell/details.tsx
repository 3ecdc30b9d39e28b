import { Inspector, useWords } from '@kavold/ui'
import type { MouseEvent, ReactNode } from 'react'
import { showChosen, showDetails } from '../browser/show-details'
import './details.css'
import { shellWords } from './shell.i18n'

/** Whatever marks itself as the current one when it is chosen tells its details beside the work. */
export const showDetailsOfChoice = ({ target }: MouseEvent): void => {
  if (target instanceof Element && target.closest('button:is([aria-current], .rowbtn), a[href="#"]')) showDetails()
}

export interface DetailsProps {
  readonly label: string
  readonly children: ReactNode
}

/** The sheet with the details of what is chosen. Where it lies under the work, a button leads back up. */
export function Details({ label, children }: DetailsProps) {
  const t = useWords(shellWords)
  return (
    <Inspector label={label}>
      <button type="button" className="linkbtn to-chosen" onClick={showChosen}>
        {t('toChosen')}
      </button>
      {children}
    </Inspector>
  )
}
