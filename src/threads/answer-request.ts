/** What a reply is about. A month is named by its `YYYY-MM`. */
export type ReplyTarget = {
  readonly kind: 'offer' | 'invoice' | 'month' | 'customer'
  readonly about: string
}

/** A ready-made reply: about an offer that waits, an invoice that replaces a cancelled one, or a month. */
export type DraftRequest = {
  readonly kind: 'followUp' | 'invoiceAnswer' | 'adviser'
  readonly about: string
}

/** What a person wrote, and for which conversation. */
export type TypedReply = {
  readonly target: { readonly thread: string } | ReplyTarget
  readonly text: string
}

/** What the preview `ov-antwort` is opened with: every reply passes through it before it leaves the office. */
export type AnswerRequest = ({ readonly draft: DraftRequest } | { readonly typed: TypedReply }) & {
  /** Takes the text back, so that it can be changed first. */
  readonly onEdit?: (text: string) => void
  readonly onSent?: () => void
  /** The reply was taken back after all. */
  readonly onTakenBack?: () => void
}
