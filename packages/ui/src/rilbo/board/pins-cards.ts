import { type RefObject, useLayoutEffect, useState } from 'react'

/** As much of an element as the test reads. */
export interface Box {
  readonly classList: { contains(name: string): boolean }
  readonly children: ArrayLike<Box>
}

const surroundings = ['rilbo-rows', 'rilbo-head', 'rilbo-more']

/** One to three rows and nothing else beside them stand better as slips of paper, each with a pin of its own. */
export function showsPinsCards(board: Box): boolean {
  const parts = Array.from(board.children)
  if (parts.some((part) => !surroundings.some((name) => part.classList.contains(name)))) return false
  const [rowsBox, second] = parts.filter((part) => part.classList.contains('rilbo-rows'))
  if (!rowsBox || second) return false
  const rows = Array.from(rowsBox.children)
  return rows.length >= 1 && rows.length <= 3 && rows.every((row) => row.classList.contains('np'))
}

/** Looks at the board after each rendering, before it is painted: only the page knows which rows there are. */
export function usePinsCards(board: RefObject<Element | null>): boolean {
  const [cards, setCards] = useState(false)
  useLayoutEffect(() => {
    setCards(board.current !== null && showsPinsCards(board.current))
  })
  return cards
}
