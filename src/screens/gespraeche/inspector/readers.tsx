/*
 * Lists the members that presentMembers yields for a thread, each with initials, a name and a line
 * on their role, and closes with a note for guests or colleagues. A member comes in two shapes, a
 * person or the contact of a customer, told apart by which key is there; the list key, the chip
 * and readerRole all rely on that.
 */
import { Panel, WhoChip } from '@kavold/ui'
import { type Format, useTexts } from '../../../blocks/format'
import { usePerson } from '../../../data/react'
import { isExternalMember, type Thread, type ThreadMember } from '../../../data/records/threads'
import type { World } from '../../../data/records/world'
import { memberInitials, memberName } from '../../../data/views/threads/threads'
import { type ConversationTranslator, conversationWords } from '../../../threads/conversation.i18n'
import { presentMembers } from '../../../threads/thread-facts'
import './readers.css'

export interface PaneProps {
  readonly world: World
  readonly thread: Thread
}

/** Everybody who sees the conversation, and how much of it. */
export function ThreadReaders({ world, thread }: PaneProps) {
  const { t, format } = useTexts(conversationWords)
  const me = usePerson()
  // The chip asks this of each listed member, the closing note of thread.members, which is not the
  // list that presentMembers returns.
  const isGuest = (member: ThreadMember) => isExternalMember(world.people, member)
  return (
    <Panel title={t('whoTitle')}>
      <ul className="readers">
        {presentMembers(world, thread).map((member) => (
          <li key={'person' in member ? member.person : `${member.customer} ${member.contact}`}>
            <WhoChip
              size="s"
              initials={memberInitials(world, member)}
              me={'person' in member && member.person === me}
              guest={isGuest(member)}
            />
            <span>
              <b>{memberName(world, member)}</b>
              <span className="meta">{readerRole(world, thread, member, me, t, format)}</span>
            </span>
          </li>
        ))}
      </ul>
      <p className="meta">{t(thread.members.some(isGuest) ? 'guestNever' : 'colleagueNote')}</p>
    </Panel>
  )
}

function readerRole(
  world: World,
  { kind }: Thread,
  member: ThreadMember,
  me: string,
  t: ConversationTranslator,
  format: Format,
): string {
  // A contact has no entry in world.people, so the kind of the thread alone picks the words. The
  // check also narrows member to a person for the lookup below.
  if ('customer' in member) {
    if (kind === 'invoice') return t('whoGuestInvoice')
    return t(kind === 'offer' ? 'whoGuestOffer' : 'whoGuestCustomer')
  }
  const person = world.people.get(member.person)
  if (!person) return ''
  // Stands before the title, so a guest is named by their organisation even when it is the reader.
  if (person.guest) return t('whoGuestMonth', { organisation: person.guest.organisation })
  const title = format.text(person.title)
  return person.id === me ? t('whoMe', { title }) : title
}
