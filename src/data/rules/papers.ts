import type { Paper, PaperVersion } from '../records/papers'
import { DomainError } from '../store/errors'
import type { TransactionContext } from '../store/transaction'
import { type CivilDate, isCivilDate, stampDate } from '../values/dates'
import { plainSlug } from '../values/names'
import { text3, text3Same } from '../values/text3'
import { tidy } from '../values/tidy'
import { paperLight, paperUsable } from '../views/papers/papers'
import { requireRecord, requireRight } from './guards'
import { freeId } from './ids'

interface PaperDates {
  readonly issuedOn: CivilDate
  /** Null when no expiry is printed. */
  readonly validUntil: CivilDate | null
}
interface PaperReplacement extends PaperDates {
  readonly fileName?: string
}
interface NewPaper extends PaperReplacement {
  readonly title: string
  readonly issuer: string
}

const aboutPaper = text3(
  'Von {issuer} ausgestellt am {issuedOn}.',
  'Issued by {issuer} on {issuedOn}.',
  '{issuer} tarafından {issuedOn} tarihinde verildi.',
)
/** What a paper says for itself when no expiry is printed on it. */
const endless = {
  note: text3(
    'Auf dem Papier steht kein Ablauf',
    'No expiry is printed on the paper',
    'Belgede geçerlilik sonu yazmıyor',
  ),
  shown: 'year',
} as const

/** Puts a paper into the firm's folder. */
export function addPaper(ctx: TransactionContext, by: string, input: NewPaper): Paper {
  requireRight(ctx.world, by, 'match')
  const title = tidy(input.title)
  if (!title) throw new DomainError('missing', { what: 'name' })
  const issuer = tidy(input.issuer)
  if (!issuer) throw new DomainError('missing', { what: 'issuer' })
  const dates = requireDates(input)

  const slug = plainSlug(title) || 'papier'
  const paper: Paper = {
    id: freeId(ctx.world.papers, `pp-${slug}`),
    title: text3Same(title),
    line: text3Same(issuer),
    about: aboutPaper,
    issuer,
    ...dates,
    confirmed: { by, at: ctx.now },
    file: { name: tidy(input.fileName) || `${slug}.pdf`, pages: 1, kb: 0, checksum: '' },
    requiredBy: [],
    ...(dates.validUntil === null && endless),
    onProfile: false,
  }
  ctx.set('papers', paper)
  return paper
}

/** Confirms the dates that were read on a paper. */
export function confirmPaper(ctx: TransactionContext, by: string, paperId: string): Paper {
  requireRight(ctx.world, by, 'match')
  const paper = requireRecord(ctx.world.papers, paperId, 'paper')
  if (paper.confirmed) throw new DomainError('state', { what: paperId, state: 'confirmed' })
  return store(ctx, { ...paper, confirmed: { by, at: ctx.now } })
}

/** Puts a newer version in a paper's place; the old one stays with it. */
export function replacePaper(ctx: TransactionContext, by: string, paperId: string, input: PaperReplacement): Paper {
  requireRight(ctx.world, by, 'match')
  const paper = requireRecord(ctx.world.papers, paperId, 'paper')
  const dates = requireDates(input)
  const replaced = { ...versionOf(paper), replacedOn: stampDate(ctx.now) }
  return store(ctx, {
    ...(dates.validUntil === null && endless),
    ...lastingPart(paper, dates.validUntil),
    ...dates,
    confirmed: { by, at: ctx.now },
    file: { ...paper.file, name: tidy(input.fileName) || paper.file.name, checksum: '' },
    previous: [replaced, ...(paper.previous ?? [])],
  })
}

/** Has the assistant watch a paper's expiry, or no longer. */
export function followPaper(ctx: TransactionContext, paperId: string, follow: boolean): Paper {
  const paper = requireRecord(ctx.world.papers, paperId, 'paper')
  if (paper.validUntil === null) throw new DomainError('state', { what: paperId, state: 'noExpiry' })
  return store(ctx, { ...paper, follow })
}

/** Records that a person sent the drafted application for a renewal. */
export function sendPaperRenewal(ctx: TransactionContext, by: string, paperId: string): Paper {
  requireRight(ctx.world, by, 'send')
  const paper = requireRecord(ctx.world.papers, paperId, 'paper')
  const { renewal } = paper
  if (renewal?.stage !== 'draft') {
    throw new DomainError('state', { what: paperId, state: renewal?.stage ?? 'noRenewal' })
  }
  return store(ctx, { ...paper, renewal: { ...renewal, stage: 'applied', appliedOn: stampDate(ctx.now) } })
}

/** Marks a paper for the public profile, which shows it once it is published next. */
export function setPaperOnProfile(ctx: TransactionContext, by: string, paperId: string, onProfile: boolean): Paper {
  requireRight(ctx.world, by, 'issue')
  const paper = requireRecord(ctx.world.papers, paperId, 'paper')
  if (onProfile) requireUsable(paper, stampDate(ctx.now))
  return store(ctx, { ...paper, onProfile })
}

/** Refuses a paper that doesn't count on the day: expired, or with dates that nobody confirmed. */
export function requireUsable(paper: Paper, day: CivilDate): void {
  if (!paperUsable(paper, day)) throw new DomainError('invalid', { what: paper.id, light: paperLight(paper, day) })
}

function requireDates({ issuedOn, validUntil }: PaperDates): PaperDates & { readonly validFrom: CivilDate } {
  if (!isCivilDate(issuedOn)) throw new DomainError('missing', { what: 'date' })
  if (validUntil !== null && (!isCivilDate(validUntil) || validUntil < issuedOn)) {
    throw new DomainError('missing', { what: 'validity' })
  }
  return { issuedOn, validFrom: issuedOn, validUntil }
}

function versionOf({ issuedOn, validFrom, validUntil, file, confirmed }: Paper): PaperVersion {
  return { issuedOn, validFrom, validUntil, file, ...(confirmed && { confirmed }) }
}

/** The paper without what was true only of the version that goes. */
function lastingPart(paper: Paper, validUntil: CivilDate | null): Paper {
  const { renewal, renewalNote, note, shown, follow, ...rest } = paper
  const gainsExpiry = paper.validUntil === null && validUntil !== null
  return {
    ...rest,
    // A remark on a drafted renewal ends with it; one on how the paper renews stays.
    ...(renewalNote && !renewal && { renewalNote }),
    ...(note && !gainsExpiry && { note }),
    ...(shown && !gainsExpiry && { shown }),
    ...(follow !== undefined && validUntil !== null && { follow }),
  }
}

function store(ctx: TransactionContext, paper: Paper): Paper {
  ctx.set('papers', paper)
  return paper
}
