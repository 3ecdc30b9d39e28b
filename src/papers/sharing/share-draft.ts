import type { PaperShare, ShareDays } from '../../data/records/papers'
import type { World } from '../../data/records/world'
import { addDays, type CivilDate, stampDate } from '../../data/values/dates'
import { isEmailAddress } from '../../data/values/email'
import { tidy } from '../../data/values/tidy'
import { shareRequests } from '../../data/views/papers/papers'
import {
  isSameAddressee,
  openRequestFor,
  requestedUsablePapers,
  type ShareRecipient,
  shareRecipients,
} from '../../data/views/papers/share-recipients'

/** What a share begins from: a request that it answers, or an earlier share whose papers go out again. */
export interface ShareOrigin {
  readonly shareId?: string | undefined
  readonly again?: string | undefined
}

/** The choice of a recipient who is typed and not listed. */
export const otherAddress = 'other'

/** What a person has chosen so far. */
export interface ShareChoices {
  readonly recipientKey: string
  readonly typedName: string
  readonly typedEmail: string
  readonly days: ShareDays
  readonly allowDownload: boolean
  readonly papers: readonly string[]
}

/** The share as it stands: what would go out now, and to whom. */
export interface ShareDraft {
  readonly recipient: ShareRecipient | undefined
  /** The recipient's request, which the share answers. */
  readonly request: PaperShare | undefined
  /** The share that is repeated, as long as it goes to the same customer. */
  readonly again: PaperShare | undefined
  readonly papers: readonly string[]
  readonly validUntil: CivilDate
  readonly canSend: boolean
}

const originShare = (world: World, { shareId, again }: ShareOrigin): PaperShare | undefined =>
  world.paperShares.get(shareId ?? again) ?? shareRequests(world)[0]

function chosenRecipient(world: World, origin: ShareOrigin, choices: ShareChoices): ShareRecipient | undefined {
  const { recipientKey: key, typedName, typedEmail } = choices
  if (key !== otherAddress) return shareRecipients(world).find((recipient) => recipient.key === key)
  const email = tidy(typedEmail)
  if (email === '') return undefined
  // Somebody who asked from an address that no contact has still belongs to the customer.
  const known = originShare(world, origin)?.to
  return { ...(known?.email === email && known), key, name: tidy(typedName), email }
}

/** An earlier tender is nobody else's business: its name and its papers stay with its customer. */
function repeatedShare(world: World, { again = '' }: ShareOrigin, recipient: ShareRecipient | undefined) {
  const share = world.paperShares.get(again)
  const side = ({ customerId, email }: PaperShare['to']) => customerId ?? email
  return share && recipient && side(share.to) === side(recipient) ? share : undefined
}

/** The papers that are chosen for a recipient at first. */
function papersFor(world: World, origin: ShareOrigin, recipient: ShareRecipient | undefined): readonly string[] {
  const wanted = repeatedShare(world, origin, recipient) ?? openRequestFor(world, recipient)
  return requestedUsablePapers(world, wanted, stampDate(world.now))
}

export function beginShare(world: World, origin: ShareOrigin): ShareChoices {
  const recipients = shareRecipients(world)
  const to = originShare(world, origin)?.to
  const listed = to ? recipients.find((recipient) => isSameAddressee(recipient, to)) : recipients[0]
  const choices: ShareChoices = {
    recipientKey: listed?.key ?? otherAddress,
    typedName: (!listed && to?.name) || '',
    typedEmail: (!listed && to?.email) || '',
    days: 14,
    allowDownload: true,
    papers: [],
  }
  return { ...choices, papers: papersFor(world, origin, chosenRecipient(world, origin, choices)) }
}

/** Another recipient gets the papers that are meant for them, not those of the one before. */
export function chooseRecipient(
  world: World,
  origin: ShareOrigin,
  choices: ShareChoices,
  recipientKey: string,
): ShareChoices {
  const next = { ...choices, recipientKey }
  return { ...next, papers: papersFor(world, origin, chosenRecipient(world, origin, next)) }
}

export const togglePaper = (choices: ShareChoices, id: string): ShareChoices => ({
  ...choices,
  papers: choices.papers.includes(id) ? choices.papers.filter((picked) => picked !== id) : [...choices.papers, id],
})

export function shareDraft(world: World, origin: ShareOrigin, choices: ShareChoices): ShareDraft {
  const recipient = chosenRecipient(world, origin, choices)
  const today = stampDate(world.now)
  // One that was ticked may have expired or gone since.
  const papers = requestedUsablePapers(world, choices, today)
  const isReachable =
    recipient !== undefined &&
    recipient.name !== '' &&
    (recipient.key !== otherAddress || isEmailAddress(recipient.email))
  return {
    recipient,
    request: openRequestFor(world, recipient),
    again: repeatedShare(world, origin, recipient),
    papers,
    validUntil: addDays(today, choices.days),
    canSend: isReachable && papers.length > 0,
  }
}
