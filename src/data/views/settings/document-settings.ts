import type { Language } from '@kavold/ui/core'
import { inForceOn, letterheadOn } from '../../records/history'
import { fillPaymentTerms } from '../../records/letters'
import type { DocumentBlock, TextBlock } from '../../records/lines'
import type { Offer } from '../../records/offers'
import type { DocumentLook, DocumentSettings, VatPeriod, VatScheme } from '../../records/workspace'
import type { World } from '../../records/world'
import { type CivilDate, stampDate } from '../../values/dates'
import { descending } from '../../values/lists'
import { text3Equal } from '../../values/text3'

/** The VAT entry that applies today. */
export const vatInForce = ({ workspace, now }: World): VatPeriod => inForceOn(workspace.vat.history, stampDate(now))

/** What the letterhead's form holds while nothing is edited. A planned change of the VAT stands in it already. */
export function documentSettingsOf(world: World): DocumentSettings {
  const { workspace, settings, now } = world
  const { layout, color, tagline } = letterheadOn(workspace, stampDate(now))
  const latest = workspace.vat.history.reduce(
    (last, entry) => (entry.from >= last.from ? entry : last),
    vatInForce(world),
  )
  return {
    layout,
    color,
    tagline,
    paymentDays: workspace.paymentDays,
    vat: latest.scheme,
    vatFrom: latest.from,
    blocksOn: Object.fromEntries(settings.textBlocks.map(({ id, onByDefault }) => [id, onByDefault])),
  }
}

export const isBlockOn = ({ id, onByDefault }: TextBlock, { blocksOn }: DocumentSettings): boolean =>
  blocksOn[id] ?? onByDefault

/** Whether saving the form would change anything. The date of the scheme in force can't be edited. */
export function changesDocuments(world: World, form: DocumentSettings): boolean {
  const stored = documentSettingsOf(world)
  const plansVat = form.vat !== vatInForce(world).scheme
  return (
    form.layout !== stored.layout ||
    form.color !== stored.color ||
    !text3Equal(form.tagline, stored.tagline) ||
    form.paymentDays !== stored.paymentDays ||
    form.vat !== stored.vat ||
    (plansVat && form.vatFrom !== stored.vatFrom) ||
    world.settings.textBlocks.some((block) => isBlockOn(block, form) !== block.onByDefault)
  )
}

/** Choosing the scheme in force takes a planned change back; the other one begins today at the earliest. */
export function chooseVat(world: World, vat: VatScheme): Pick<DocumentSettings, 'vat' | 'vatFrom'> {
  const inForce = vatInForce(world)
  return { vat, vatFrom: vat === inForce.scheme ? inForce.from : stampDate(world.now) }
}

/** The block stands in German where another language should. One that holds only fields reads the same in all. */
export const stillGerman = ({ text }: Pick<TextBlock, 'text'>, language: Language): boolean =>
  language !== 'de' && text[language] === text.de && text.de.replaceAll(/\{\w+\}/g, '').trim() !== ''

export const untranslatedBlocks = ({ settings }: World, language: Language): readonly TextBlock[] =>
  settings.textBlocks.filter((block) => stillGerman(block, language))

/** The newest offer that a client has seen. */
export const previewOffer = ({ offers }: World): Offer | undefined =>
  [...offers.values()].filter(({ state }) => state !== 'draft').toSorted(descending(({ number }) => number))[0]

/** The text blocks as a new offer would get them under the form. */
export const previewBlocks = ({ settings }: World, form: DocumentSettings): readonly DocumentBlock[] =>
  settings.textBlocks.map((block) => ({
    id: block.id,
    title: block.title,
    text: fillPaymentTerms(block.text, form.paymentDays),
    on: isBlockOn(block, form),
  }))

export function previewLook(today: CivilDate, { layout, color, tagline, vat }: DocumentSettings): DocumentLook {
  return { head: { from: today, layout, color, tagline }, scheme: vat }
}
