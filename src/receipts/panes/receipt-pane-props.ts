/*
 * Props shared by the receipt panes, with a narrower set for those that can't render without a
 * document.
 */
import type { Receipt, ReceiptDocument } from '../../data/records/receipts'
import type { World } from '../../data/records/world'

export interface ReceiptPaneProps {
  readonly receipt: Receipt
  readonly world: World
}

export interface DocumentPaneProps extends ReceiptPaneProps {
  /**
   * Given separately, because it can also be the candidate of a missing receipt.
   */
  readonly document: ReceiptDocument
}
