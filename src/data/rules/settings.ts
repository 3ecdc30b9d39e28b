/*
 * Changes the workspace setup, the document settings and the text blocks, each for the owner only.
 * Input is checked and the next state is worked out before the first write, so a refused save
 * leaves the transaction's world as it was. Letterhead and VAT scheme are dated histories: a
 * change adds an entry with its start date and drops planned entries, while earlier ones remain
 * for older documents.
 */
import { inForceOn, letterheadOn } from '../records/history'
import type { TextBlock } from '../records/lines'
import type { DocumentSettings, VatPeriod, Workspace, WorkspaceTemplateId } from '../records/workspace'
import { DomainError } from '../store/errors'
import type { TransactionContext } from '../store/transaction'
import { type CivilDate, stampDate } from '../values/dates'
import { type Text3, text3Equal, trimText3 } from '../values/text3'
import { requireOwner } from './guards'
import { freeNumberedId } from './ids'

export function applySetup(
  ctx: TransactionContext,
  by: string,
  { size, template }: { readonly size: Workspace['size']; readonly template: WorkspaceTemplateId },
): Workspace {
  requireOwner(ctx, by)
  // Guests do not count as colleagues, and neither does the person who asks.
  const colleagues = [...ctx.world.people.values()].some((person) => person.id !== by && !person.guest)
  if (size === 'alone' && colleagues) throw new DomainError('state', { what: 'people', state: 'team' })
  const workspace = { ...ctx.world.workspace, size, template }
  ctx.setWorkspace(workspace)
  return workspace
}

/** A changed letterhead holds from today on; what was planned for later goes. */
function nextLetterhead(
  workspace: Workspace,
  { layout, color, tagline }: DocumentSettings,
  today: CivilDate,
): Workspace['letterhead'] {
  const head = letterheadOn(workspace, today)
  // Without a difference the stored list is returned as it is, so saving other settings does not
  // cancel a planned letterhead.
  if (head.layout === layout && head.color === color && text3Equal(head.tagline, tagline)) return workspace.letterhead
  // The strict comparison also drops an entry that began today. A second change on the same day
  // thus replaces the first, and no two entries share a start date.
  return [...workspace.letterhead.filter((entry) => entry.from < today), { from: today, layout, color, tagline }]
}

/** Choosing the scheme in force takes a planned change back. */
function nextVatHistory(
  history: readonly VatPeriod[],
  { vat: scheme, vatFrom }: DocumentSettings,
  today: CivilDate,
): readonly VatPeriod[] {
  const inForce = inForceOn(history, today)
  // A history may begin after today: its first entry is in force all the same.
  if (scheme === inForce.scheme) return history.filter((period) => period === inForce || period.from <= today)
  // Checked only once the scheme is known to differ, so an old vatFrom does no harm while the
  // scheme stays the same.
  if (vatFrom < today) throw new DomainError('past', { what: 'vat', from: vatFrom, today })
  // The first condition drops planned changes, the second an entry with the same start as the new
  // one. With today and vatFrom both 5 October, an entry from 5 October is replaced, while one
  // from 2015 stays.
  return [...history.filter((period) => period.from <= today && period.from < vatFrom), { from: vatFrom, scheme }]
}

export function saveDocumentSettings(ctx: TransactionContext, by: string, input: DocumentSettings): Workspace {
  requireOwner(ctx, by, 'settings')
  const { paymentDays, blocksOn } = input
  if (!Number.isInteger(paymentDays) || paymentDays < 0 || paymentDays > 90)
    throw new DomainError('invalid', { what: 'days' })
  const { workspace, settings } = ctx.world
  const today = stampDate(ctx.now)
  // nextVatHistory may throw, so this object must be complete before setWorkspace is called.
  const changed: Workspace = {
    ...workspace,
    paymentDays,
    letterhead: nextLetterhead(workspace, input, today),
    vat: { history: nextVatHistory(workspace.vat.history, input, today) },
  }
  ctx.setWorkspace(changed)
  // A block that blocksOn does not name keeps its default, and an explicit false is respected
  // because `??` only replaces null and undefined. Ids without a stored block are ignored.
  ctx.setSingle('settings', {
    ...settings,
    textBlocks: settings.textBlocks.map((block) => ({
      ...block,
      onByDefault: blocksOn[block.id] ?? block.onByDefault,
    })),
  })
  return changed
}

interface TextBlockInput {
  /** Absent for a new block. */
  readonly id?: string
  readonly title: Text3
  readonly text: Text3
  readonly onByDefault: boolean
}

export function saveTextBlock(ctx: TransactionContext, by: string, input: TextBlockInput): TextBlock {
  requireOwner(ctx, by, 'settings')
  const title = trimText3(input.title)
  const text = trimText3(input.text)
  // Tested after trimming, so a German text of nothing but spaces counts as missing.
  if (title.de === '' || text.de === '') throw new DomainError('missing', { what: 'block' })
  const { settings } = ctx.world
  // A Map keeps the order of insertion: setting a known id below changes the block in its place,
  // and a new id goes to the end.
  const blocks = new Map(settings.textBlocks.map((block) => [block.id, block]))
  // An unknown id is refused, as it would otherwise add a block under an id of the caller's
  // choice.
  if (input.id !== undefined && !blocks.has(input.id))
    throw new DomainError('notFound', { what: 'block', id: input.id })
  const id = input.id ?? freeNumberedId(blocks, (n) => `tb-${n}`)
  const block: TextBlock = { id, title, text, onByDefault: input.onByDefault }
  ctx.setSingle('settings', { ...settings, textBlocks: [...blocks.set(id, block).values()] })
  return block
}
