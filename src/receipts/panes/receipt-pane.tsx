/*
 * Picks the pane by the receipt's state. 'missing' is tested first, since that pane is the one
 * that works without a document.
 */
import { CheckReceiptPane } from './check-receipt'
import { MissingReceiptPane } from './missing-receipt'
import { ReadReceiptPane } from './read-receipt'
import type { ReceiptPaneProps } from './receipt-pane-props'

/** One receipt with what there is to do about it. */
export function ReceiptPane({ receipt, world }: ReceiptPaneProps) {
  const { id, state, document } = receipt
  if (state === 'missing') return <MissingReceiptPane receipt={receipt} world={world} />
  if (!document) return null
  // The key makes React start the check pane afresh for another receipt. Without it, an opened
  // select and its chosen category would carry over to the next one.
  return state === 'check' ? (
    <CheckReceiptPane key={id} receipt={receipt} world={world} document={document} />
  ) : (
    <ReadReceiptPane receipt={receipt} world={world} document={document} />
  )
}
