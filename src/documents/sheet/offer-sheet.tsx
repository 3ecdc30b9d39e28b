/*
 * Puts one version of an offer on paper: the look is settled first, then applied to the lines, and
 * the table and sums both work from that result. A preview can replace the language, look, text
 * blocks and water word, while lines, dates and intro still come from the version. The choice of
 * optional lines decides how the sums are made and whether a second total is spelled out below
 * them.
 */
import { type Language, type Props, useLanguage } from '@kavold/ui'
import type { ReactNode } from 'react'
import { addressee } from '../../data/records/customers'
import { sumLines, untakenSuggestions } from '../../data/records/figures'
import type { DocumentBlock } from '../../data/records/lines'
import type { Offer } from '../../data/records/offers'
import type { DocumentLook } from '../../data/records/workspace'
import type { World } from '../../data/records/world'
import { applyLook, confirmedChoice, currentVersion, type OfferSheetVersion } from '../../data/views/looks'
import { type LineMarks, PositionsTable, type SuggestionActions } from './positions-table'
import { type BlockMarks, DocAddress, DocFoot, DocHead, DocMeta, DocSums, DocTerms, Paper } from './sheet-parts'
import { type DocHandle, useDoc } from './use-doc'

/** The sheet as it would look with other settings. */
export interface OfferSheetPreview {
  readonly lang: Language
  /**
   * These stand in for the version's blocks as a whole; the two lists aren't merged. DocTerms
   * still leaves out those that aren't on.
   */
  readonly blocks: readonly DocumentBlock[]
  readonly look: DocumentLook
  /** The word across the sheet. */
  readonly water: string
  readonly stillGerman?: BlockMarks
}

/**
 * The LineMarks part isn't read here: it is gathered into `marks` and handed to PositionsTable as
 * it is.
 */
type OfferSheetProps = LineMarks &
  Props<{
    offer: Offer
    world: World
    /** Names the table of lines, in the language of the interface. */
    positionsLabel: string
    /** Another version than the current one, from `pendingVersion`. */
    version?: OfferSheetVersion
    /**
     * Puts the draft word across the sheet unless a preview brings its own, and shows the object
     * in place of the version number if the offer has one.
     */
    draft?: boolean
    suggestions?: SuggestionActions
    /** The optional lines that the client is choosing. Those of a confirmed offer are known. */
    chosen?: ReadonlySet<string>
    /** A note for the firm under the text blocks; it isn't printed. */
    lock?: ReactNode
    preview?: OfferSheetPreview
  }>

/** An offer as the client gets it. */
export function OfferSheet({
  offer,
  world,
  positionsLabel,
  version = currentVersion(world, offer),
  draft = false,
  suggestions,
  chosen = confirmedChoice(offer),
  lock,
  preview,
  ...marks
}: OfferSheetProps) {
  // Language of the paper. The lock note is instead tagged with `language`, that of the interface.
  const doc = useDoc(world, preview?.lang)
  const language = useLanguage()
  const { t, fmt } = doc
  // The preview's look wins here for everything below: letterhead, lines and VAT scheme.
  const look = preview?.look ?? version.look
  const small = look.scheme === 'small'
  // Use these rather than `version.lines` from here on, or the table and the sums could disagree.
  const lines = applyLook(version.lines, look)
  const customer = world.customers.get(offer.customerId)
  // An empty set counts as a choice made, since only a missing one is falsy. The sentence with the
  // second total therefore shows only if nothing was passed or confirmed, some line is optional
  // and no suggestion is left untaken.
  const isOpenChoice = !chosen && lines.some((line) => line.optional) && untakenSuggestions(lines).length === 0

  return (
    <Paper doc={doc} look={look} water={preview?.water ?? (draft ? t('draft') : undefined)}>
      <DocHead world={world} doc={doc} head={look.head} />
      <div className="doc-top">
        {customer && (
          <DocAddress world={world} doc={doc} customer={customer} contact={addressee(world.customers, offer)} />
        )}
        <DocMeta
          rows={[
            [t('offer'), offer.number],
            [t('date'), fmt.date(version.date, 'numeric')],
            [t('validUntil'), fmt.date(version.validUntil, 'numeric')],
            draft && offer.object ? [t('object'), offer.object] : [t('version'), String(version.number)],
          ]}
        />
      </div>
      <h2>
        {t('offer')} <span>{fmt.text(offer.title)}</span>
      </h2>
      <p>{fmt.text(version.intro)}</p>
      <PositionsTable
        lines={lines}
        doc={doc}
        label={positionsLabel}
        suggestions={suggestions}
        chosen={chosen}
        {...marks}
      />
      <DocSums sums={sumLines(lines, chosen && { chosen })} doc={doc} small={small} />
      {small && <p className="small">{t('smallBusiness')}</p>}
      {isOpenChoice && <p className="small">{withEveryOptionalLine(doc, lines, small)}</p>}
      <DocTerms
        blocks={preview?.blocks ?? version.blocks}
        validUntil={version.validUntil}
        doc={doc}
        marks={preview?.stillGerman}
      />
      {lock && (
        <div className="doc-own" lang={language}>
          {lock}
        </div>
      )}
      <DocFoot world={world} doc={doc} />
    </Paper>
  )
}

/**
 * Sums the same lines again with the optional ones counted in, apart from the totals in DocSums.
 * Under the small scheme only the gross amount is named, in keeping with the VAT rows that DocSums
 * drops.
 */
function withEveryOptionalLine({ t, fmt }: DocHandle, lines: OfferSheetVersion['lines'], small: boolean): string {
  const { netCents, vatCents, grossCents } = sumLines(lines, { withOptional: true })
  const gross = fmt.money(grossCents)
  return small
    ? t('withOptionalSmall', { gross })
    : t('withOptional', { net: fmt.money(netCents), vat: fmt.money(vatCents), gross })
}
