import { useState } from 'react'
import type { ViewedVersion } from '../../data/views/offers/offer-editor'

/** What the inspector tells about the offer on the sheet. */
export type EditorPane = { readonly kind: 'doc' | 'sum' | 'tuvi' } | { readonly kind: 'line'; readonly lineId: string }

interface Looking {
  readonly offerId: string
  readonly pane: EditorPane
  readonly viewed: ViewedVersion
}

const atFirst = (offerId: string): Looking => ({ offerId, pane: { kind: 'doc' }, viewed: 'sent' })

/** What the person looks at of an offer. Another offer starts anew. */
export function useEditorState(offerId: string) {
  const [looking, setLooking] = useState(() => atFirst(offerId))
  if (looking.offerId !== offerId) setLooking(atFirst(offerId))
  return {
    pane: looking.pane,
    setPane: (pane: EditorPane) => setLooking((before) => ({ ...before, pane })),
    viewed: looking.viewed,
    setViewed: (viewed: ViewedVersion) => setLooking((before) => ({ ...before, viewed })),
  }
}
