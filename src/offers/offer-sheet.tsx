import { type Language, type Props, useLanguage } from '@kavold/ui'
import type { ReactNode } from 'react'
import type { DocumentBlock } from '../data/records/lines'
import { isUntitled, type Offer } from '../data/records/offers'
import type { DocumentLook } from '../data/records/workspace'
import type { World } from '../data/records/world'
import { confirmedChoice, currentVersion, type OfferSheetVersion } from '../data/views/looks'
import { type SheetFigures, sheetFigures } from '../data/views/offers/offer-sheet'
import { type LineMarks, PositionsTable, type SuggestionActions } from '../documents/sheet/positions-table'
import {
  type BlockMarks,
  DocAddress,
  DocFoot,
  DocHead,
  DocMeta,
  DocSums,
  DocTerms,
  Paper,
} from '../documents/sheet/sheet-parts'
import { type DocHandle, useDoc } from '../documents/sheet/use-doc'

/** The sheet as it would look with other settings. */
interface OfferSheetPreview {
  readonly lang: Language
  readonly blocks: readonly DocumentBlock[]
  readonly look: DocumentLook
  /** The word across the sheet. */
  readonly water: string
  readonly stillGerman?: BlockMarks
}

type OfferSheetProps = LineMarks &
  Props<{
    offer: Offer
    world: World
    /** Names the table of lines, in the language of the interface. */
    positionsLabel: string
    /** Another version than the current one, from `pendingVersion`. */
    version?: OfferSheetVersion
    draft?: boolean
    suggestions?: SuggestionActions
    /** The optional lines that the client is choosing. Those of a confirmed offer are known. */
    chosen?: ReadonlySet<string>
    /** The client's, beside the sums. It is only printed: on the screen it stands where they decided. */
    stamp?: ReactNode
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
  stamp,
  lock,
  preview,
  ...marks
}: OfferSheetProps) {
  const doc = useDoc(world, preview?.lang)
  const language = useLanguage()
  const { t, format } = doc
  const look = preview?.look ?? version.look
  const figures = sheetFigures({ ...version, look }, chosen)

  return (
    <Paper
      doc={doc}
      look={look}
      water={preview?.water ?? (draft ? t('draft') : undefined)}
      waterLang={preview && language}
    >
      <DocHead world={world} doc={doc} head={look.head} />
      <div className="doc-top">
        <DocAddress world={world} doc={doc} document={offer} sentAt={version.sentAt} />
        <DocMeta
          rows={[
            [t('offer'), offer.number],
            [t('date'), format.date(version.date, 'numeric')],
            [t('validUntil'), format.date(version.validUntil, 'numeric')],
            draft && offer.object ? [t('object'), offer.object] : [t('version'), String(version.number)],
          ]}
        />
      </div>
      <h2>
        {t('offer')} {!isUntitled(offer) && <span>{format.text(offer.title)}</span>}
      </h2>
      <p>{format.text(version.intro)}</p>
      <PositionsTable
        lines={figures.lines}
        doc={doc}
        label={positionsLabel}
        suggestions={suggestions}
        chosen={chosen}
        {...marks}
      />
      <DocSums
        sums={figures.sums}
        doc={doc}
        small={figures.withoutVat}
        stamp={stamp && <div lang={language}>{stamp}</div>}
      />
      {figures.withoutVat && <p className="small">{t('smallBusiness')}</p>}
      <IfAllChosen figures={figures} doc={doc} />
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

function IfAllChosen({
  figures: { ifAllChosen, withoutVat },
  doc: { t, format },
}: {
  readonly figures: SheetFigures
  readonly doc: DocHandle
}) {
  if (!ifAllChosen) return null
  const { options: n, netCents, vatCents, grossCents } = ifAllChosen
  const gross = format.money(grossCents)
  return (
    <p className="small">
      {withoutVat
        ? t('withOptionalSmall', { n, gross })
        : t('withOptional', { n, net: format.money(netCents), vat: format.money(vatCents), gross })}
    </p>
  )
}
