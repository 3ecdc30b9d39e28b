import { Inspector, useWords } from '@kavold/ui'
import type { MouseEvent, ReactNode } from 'react'
import { goToDetails, showChosen, showDetails } from '../browser/show-details'
import './details.css'
import { shellWords } from './shell.i18n'

/**
 * Whatever marks itself as the current one when it is chosen tells its details beside the work. A key that presses the
 * chosen one again goes on in them. A list whose choice shows within the work says so itself, with `data-shows="here"`.
 */
export const showDetailsOfChoice = ({ target, detail: clicks }: MouseEvent): void => {
  if (!(target instanceof Element) || target.closest('[data-shows="here"]')) return
  const choice = target.closest('button[aria-current], a[href="#"]')
  if (clicks === 0 && choice?.matches('[aria-current="true"]')) goToDetails()
  else if (choice) showDetails()
}

export interface DetailsProps {
  readonly label: string
  readonly children: ReactNode
}

/** Leads back up to the choice, where what was chosen lies under it. */
export function BackToChosen() {
  const t = useWords(shellWords)
  return (
    <button type="button" className="linkbtn to-chosen" onClick={showChosen}>
      {t('toChosen')}
    </button>
  )
}

/** The sheet with the details of what is chosen. */
export function Details({ label, children }: DetailsProps) {
  return (
    <Inspector label={label}>
      <BackToChosen />
      {children}
    </Inspector>
  )
}
