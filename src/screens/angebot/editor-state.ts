import { useRef, useState } from 'react'
import type { Offer } from '../../data/records/offers'
import type { World } from '../../data/records/world'
import { type ViewedVersion, versionAtFirst } from '../../data/views/offers/offer-editor'

/** What the inspector tells about the offer on the sheet. */
export type EditorPane =
  | { readonly kind: 'doc' | 'sum' | 'tuvi' }
  | { readonly kind: 'line'; readonly lineId: string; readonly isNew?: boolean }

interface Looking {
  readonly of: string
  readonly pane: EditorPane
  readonly viewed: ViewedVersion
}

/** What the person looks at of an offer. Another offer starts anew, and so does one that has just been sent. */
export function useEditorState(world: World, offer: Offer) {
  const of = `${offer.id} ${offer.version} ${offer.state}`
  const atFirst = (): Looking => ({ of, pane: { kind: 'doc' }, viewed: versionAtFirst(world, offer) })
  const [looking, setLooking] = useState(atFirst)
  if (looking.of !== of) setLooking(atFirst())
  /** Where the next line is looked up: from a new line's quantity the way leads back there. */
  const search = useRef<HTMLInputElement>(null)
  return {
    search,
    pane: looking.pane,
    setPane: (pane: EditorPane) => setLooking((before) => ({ ...before, pane })),
    viewed: looking.viewed,
    setViewed: (viewed: ViewedVersion) => setLooking((before) => ({ ...before, viewed })),
  }
}
