/** Before a row goes with the button that was pressed: the focus goes on to the same button of the next row, or of the one before. */
export function leaveRow(row: Element | null): void {
  const buttons = [row?.nextElementSibling, row?.previousElementSibling].map((next) =>
    [...(next?.querySelectorAll('button') ?? [])].at(-1),
  )
  buttons.find((button) => button)?.focus()
}
