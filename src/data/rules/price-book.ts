import { priceOn } from '../records/history'
import type { NewArticle, PriceItem, PriceItemKind, SupplierPriceList } from '../records/price-book'
import { DomainError } from '../store/errors'
import type { TransactionContext } from '../store/transaction'
import { isCountablePrice } from '../values/amounts'
import { type CivilDate, isCivilDate, stampDate } from '../values/dates'
import { ascending } from '../values/lists'
import { normalizeName, plainSlug } from '../values/names'
import { text3Same } from '../values/text3'
import { tidy } from '../values/tidy'
import { requireRecord, requireRight } from './guards'
import { freeId, uniquePriceItemId } from './ids'

interface NewPriceItem {
  readonly name: string
  readonly kind: PriceItemKind
  readonly unit: string
  readonly priceCents: number
  readonly vatBp: number
  readonly costCents?: number | null
  readonly note?: string
}

/** Puts a service or an article into the price book. */
export function createPriceItem(ctx: TransactionContext, by: string, input: NewPriceItem): PriceItem {
  requireRight(ctx.world, by, 'issue')
  const name = tidy(input.name)
  if (!name) throw new DomainError('missing', { what: 'name' })
  requirePrice(input.priceCents)
  const costCents = input.costCents ?? null
  if (costCents !== null && (!Number.isSafeInteger(costCents) || costCents < 0)) {
    throw new DomainError('missing', { what: 'cost' })
  }
  if (costCents !== null && !isCountablePrice(costCents)) throw new DomainError('invalid', { what: 'amount' })
  const existing = findItemByName(ctx, name)
  if (existing) throw new DomainError('exists', { what: 'price item', id: existing.id, name: existing.name.de })

  const item: PriceItem = {
    id: uniquePriceItemId(ctx, `pi-${plainSlug(name) || 'neu'}`),
    kind: input.kind,
    name: text3Same(name),
    note: text3Same(tidy(input.note)),
    unit: input.unit,
    priceCents: input.priceCents,
    vatBp: input.vatBp,
    costCents,
    history: [{ cents: input.priceCents, from: stampDate(ctx.now) }],
  }
  ctx.set('priceBook', item)
  return item
}

/** Sets a price from a day on. An article without a price yet takes it at once. */
export function planPrice(
  ctx: TransactionContext,
  by: string,
  itemId: string,
  cents: number,
  from: CivilDate,
): PriceItem {
  requireRight(ctx.world, by, 'issue')
  const item = requireRecord(ctx.world.priceBook, itemId, 'price item')
  requirePrice(cents)
  const today = stampDate(ctx.now)
  const priced = item.draft ? withFirstPrice(item, cents, today) : withPriceFrom(item, cents, from, today)
  ctx.set('priceBook', priced)
  return priced
}

/** Takes the new costs over from the supplier's price list. */
export function applyListCosts(ctx: TransactionContext, by: string): number {
  requireRight(ctx.world, by, 'seeMargins')
  const { list, entries } = requireListed(ctx, 'changes')
  const { priceBook } = ctx.world
  for (const { itemId, costCents } of entries) {
    const item = requireRecord(priceBook, itemId, 'price item')
    ctx.set('priceBook', { ...item, costCents, costSource: { kind: 'list', on: stampDate(ctx.now) } })
  }
  ctx.setSingle('priceList', list.newArticles.length > 0 ? { ...list, changes: [] } : null)
  return entries.length
}

/** Takes the supplier's new articles over, as drafts that wait for a price. */
export function adoptNewArticles(ctx: TransactionContext, by: string): readonly PriceItem[] {
  requireRight(ctx.world, by, 'issue')
  const { list, entries } = requireListed(ctx, 'newArticles')
  const today = stampDate(ctx.now)
  const taken = new Set(ctx.world.priceBook.keys())
  const items = entries.map((article) => {
    const id = freeId(taken, `pi-${article.id}`)
    taken.add(id)
    return draftItem(article, id, today)
  })
  for (const item of items) ctx.set('priceBook', item)
  ctx.setSingle('priceList', list.changes.length > 0 ? { ...list, newArticles: [] } : null)
  return items
}

function requirePrice(cents: number): void {
  if (!Number.isSafeInteger(cents) || cents <= 0) throw new DomainError('missing', { what: 'price' })
  if (!isCountablePrice(cents)) throw new DomainError('invalid', { what: 'amount' })
}

function findItemByName(ctx: TransactionContext, name: string): PriceItem | undefined {
  const wanted = normalizeName(name)
  for (const item of ctx.world.priceBook.values()) {
    if (normalizeName(item.name.de) === wanted || normalizeName(item.name.en) === wanted) return item
  }
  return undefined
}

function withFirstPrice(item: PriceItem, cents: number, today: CivilDate): PriceItem {
  const { draft, ...rest } = item
  return { ...rest, priceCents: cents, history: [{ cents, from: today }] }
}

function withPriceFrom(item: PriceItem, cents: number, from: CivilDate, today: CivilDate): PriceItem {
  if (item.priceCents === null) throw new DomainError('missing', { what: 'price' })
  if (!isCivilDate(from)) throw new DomainError('missing', { what: 'date' })
  if (from < today) throw new DomainError('past', { from, today })
  const history = [...item.history.filter((price) => price.from !== from), { cents, from }].sort(
    ascending((price) => price.from),
  )
  return { ...item, history, priceCents: priceOn({ ...item, history }, today) }
}

function requireListed<Part extends 'changes' | 'newArticles'>(
  ctx: TransactionContext,
  part: Part,
): { readonly list: SupplierPriceList; readonly entries: SupplierPriceList[Part] } {
  const list = ctx.world.priceList
  if (!list || list[part].length === 0) throw new DomainError('state', { what: 'price list' })
  return { list, entries: list[part] }
}

const articleVatBp = 1900

function draftItem(article: NewArticle, id: string, today: CivilDate): PriceItem {
  return {
    id,
    kind: 'article',
    name: article.name,
    note: article.note,
    unit: article.unit,
    priceCents: null,
    vatBp: articleVatBp,
    costCents: article.costCents,
    history: [],
    costSource: { kind: 'list', on: today },
    draft: true,
  }
}
