/** Opens the browser's print, which also saves as PDF. Some browsers inside other apps have none. */
export const printPage = (): void => {
  if (typeof window.print === 'function') window.print()
}
