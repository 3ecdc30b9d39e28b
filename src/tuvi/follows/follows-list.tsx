/*
 * Shows the board of everything being followed, with its count in the head. The items come ready
 * from `followItems`; each is turned into the row for its kind, and an empty list shows a sentence
 * in place of the rows.
 */
import { Board, BoardHead, BoardMore, BoardRows, PlateNote, useWords } from '@kavold/ui'
import { memo } from 'react'
import { useWorld } from '../../data/react'
import { type FollowItem, followItems } from '../../data/views/tuvi/follows'
import { tuviPageWords } from '../page.i18n'
import { InvoiceFollow, OfferFollow, PaperFollow, ReceiptFollow } from './follow-rows'
import './follows.css'

/** What the assistant stays on until it is done. */
export const FollowsList = memo(function FollowsList() {
  const t = useWords(tuviPageWords)
  const items = useWorld(followItems)
  return (
    <>
      <Board rows className="follows">
        <BoardHead title={t('followsTitle')} sub={t('followsSub')} no={items.length} />
        {items.length === 0 ? <BoardMore>{t('followsNone')}</BoardMore> : <BoardRows>{items.map(followRow)}</BoardRows>}
      </Board>
      <PlateNote>{t('followsNote')}</PlateNote>
    </>
  )
})

/**
 * A plain function passed to `map`, not a component, so that the key sits on the very element that
 * lands in the array. Each kind carries its record under its own name, which the switch on `kind`
 * lets the compiler check.
 */
function followRow(item: FollowItem) {
  switch (item.kind) {
    case 'offer':
      return <OfferFollow key={item.offer.id} offer={item.offer} />
    case 'invoice':
      return <InvoiceFollow key={item.invoice.id} invoice={item.invoice} />
    case 'paper':
      return <PaperFollow key={item.paper.id} paper={item.paper} />
    case 'receipt':
      return <ReceiptFollow key={item.receipt.id} receipt={item.receipt} />
  }
}
