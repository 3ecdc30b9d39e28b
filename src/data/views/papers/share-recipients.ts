import type { PaperShare } from '../../records/papers'
import type { World } from '../../records/world'
import type { CivilDate } from '../../values/dates'
import { paperUsable, shareRequests } from './papers'

type Addressee = PaperShare['to']

export interface ShareRecipient extends Addressee {
  /** Tells the recipients of a list apart. */
  readonly key: string
}

/** Everybody at a customer's who has an e-mail address. */
export const shareRecipients = (world: World): readonly ShareRecipient[] =>
  [...world.customers.values()].flatMap(({ id: customerId, contacts }) =>
    contacts.flatMap(({ id: contactId, name, email }) =>
      email ? [{ key: `${customerId}/${contactId}`, name, email, customerId, contactId }] : [],
    ),
  )

/** Whether papers for the one reach the other: the same address at the same customer. */
export const isSameAddressee = (
  a: Pick<Addressee, 'email' | 'customerId'>,
  b: Pick<Addressee, 'email' | 'customerId'>,
): boolean => a.email === b.email && (a.customerId ?? '') === (b.customerId ?? '')

/** The request for papers that sharing with the recipient answers. */
export const openRequestFor = (
  world: World,
  recipient: Pick<Addressee, 'email' | 'customerId'> | undefined,
): PaperShare | undefined => recipient && shareRequests(world).find(({ to }) => isSameAddressee(to, recipient))

/** Those of a request's, a link's or a person's papers that may go into a link today. */
export const requestedUsablePapers = (
  world: World,
  share: Pick<PaperShare, 'papers'> | undefined,
  today: CivilDate,
): readonly string[] =>
  (share?.papers ?? []).filter((id) => {
    const paper = world.papers.get(id)
    return paper !== undefined && paperUsable(paper, today)
  })
