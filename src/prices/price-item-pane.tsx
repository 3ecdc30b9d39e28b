/*
 * Lays out one price item: its name, its use in offers, the known facts, its text and a form for
 * its price. It gathers rights, offers and today's date once and hands them to the parts, so the
 * forms and the facts rest on the same world.
 */
import { KeyValueRows, useWords } from '@kavold/ui'
import { useTexts } from '../blocks/format'
import { useRights } from '../data/react'
import type { PriceItem } from '../data/records/price-book'
import type { World } from '../data/records/world'
import { stampDate } from '../data/values/dates'
import { heldPrice, offersUsingItem } from '../data/views/prices/item-use'
import { isReceiptPriced } from '../data/views/prices/price-book'
import { FirstPriceForm } from './first-price-form'
import { priceBookWords } from './price-book.i18n'
import { priceItemFacts } from './price-item-facts'
import { PricePlanForm } from './price-plan-form'

interface PriceItemPaneProps {
  readonly item: PriceItem
  readonly world: World
}

/** One service or article: what it costs, where it is used, and its price from a day on. */
export function PriceItemPane({ item, world }: PriceItemPaneProps) {
  const { t, format } = useTexts(priceBookWords)
  const { seeMargins } = useRights()
  // Sent offers and drafts are counted separately for the subtitle; only the sent ones go on to
  // the price form.
  const { sent, drafts } = offersUsingItem(world, item.id)
  const kind = t(`kind_${item.kind}`)
  // The sum is taken before the comparison: 2 sent and 1 draft give 3, so both counts are told.
  const use = sent.length + drafts.length === 0 ? t('useNone') : t('use', { sent: sent.length, drafts: drafts.length })
  const today = stampDate(world.now)
  // A draft gets the form for its first price. Any other item gets the planning form, unless its
  // price is null, when no form is shown.
  return (
    <>
      <h2>{format.text(item.name)}</h2>
      <p className="sub">
        {isReceiptPriced(item)
          ? t('paneSubReceipt', { kind, use })
          : t('paneSub', { kind, vat: format.rate(item.vatBp), use })}
      </p>
      <div className="stack">
        {item.draft && <DraftNote supplier={world.priceList?.supplier} />}
        <KeyValueRows rows={priceItemFacts({ item, world, t, format, seesMargins: seeMargins })} />
        <LineText item={item} />
      </div>
      {item.draft ? (
        <FirstPriceForm item={item} today={today} />
      ) : (
        item.priceCents !== null && (
          <PricePlanForm
            item={item}
            today={today}
            sentNumbers={sent.map(({ number }) => number)}
            heldCents={heldPrice(item, sent)}
          />
        )
      )}
    </>
  )
}

/**
 * The supplier comes from the list now waiting, so it is undefined once there is no list, and the
 * note then does without a name.
 */
function DraftNote({ supplier }: { readonly supplier: string | undefined }) {
  const t = useWords(priceBookWords)
  return <p className="small">{supplier === undefined ? t('draftPaneNoList') : t('draftPane', { supplier })}</p>
}

/** What the item says on a sheet. */
function LineText({ item }: Pick<PriceItemPaneProps, 'item'>) {
  const { t, format } = useTexts(priceBookWords)
  const note = format.text(item.note)
  // An empty note would leave a heading with nothing under it.
  if (note === '' || isReceiptPriced(item)) return null
  return (
    <div>
      <p className="small muted">{t('fieldText')}</p>
      <p>{t(item.kind === 'hour' ? 'textHour' : 'textOther', { note })}</p>
    </div>
  )
}
