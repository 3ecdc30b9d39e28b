import type { MouseEvent } from 'react'

/**
 * Lets only the first click of a double click through: a command may be done before the second one arrives, and would
 * then be given again. Keys and assistive technology count no clicks and always pass.
 */
export const firstClick =
  (onClick?: (event: MouseEvent<HTMLButtonElement>) => void) => (event: MouseEvent<HTMLButtonElement>) => {
    if (event.detail > 1) event.preventDefault()
    else onClick?.(event)
  }
