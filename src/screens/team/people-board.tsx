/*
 * Draws the team as one table, people first and invitations after them. Both kinds of row work out
 * their own cells and hand them to a shared row, which owns the markup, the click and the look of
 * the selection. The selected id lives with the caller: a click reports an id upwards, and the new
 * choice comes back down as a prop.
 */
import { Board, BoardHead, Chip, Ledger, LightLabel, useWords, WhoChip } from '@kavold/ui'
import { memo, type ReactNode } from 'react'
import { useTexts } from '../../blocks/format'
import { usePerson, useStand } from '../../data/react'
import { type Invitation, isGuest, type Person } from '../../data/records/people'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { invitationsByTime, peopleByRole } from '../../data/views/team/team'
import { teamWords } from '../../team/team.i18n'
import { coverCell, personMetaLine, stampsCell, todayCell } from './people-cells'

interface PeopleBoardProps {
  readonly world: World
  readonly selectedId: string
  readonly onSelect: (id: string) => void
}

/** Everybody who works here or was invited, with where they are today. */
export function PeopleBoard({ world, selectedId, onSelect }: PeopleBoardProps) {
  const t = useWords(teamWords)
  const people = peopleByRole(world)
  const invitations = invitationsByTime(world)
  return (
    <Board rows>
      <BoardHead title={t('boardTitle')} sub={t('boardSub')} no={people.length + invitations.length} />
      <Ledger
        folds={false}
        className="people"
        label={t('tableLabel')}
        columns={[t('colPerson'), t('colRole'), t('colStamps'), t('colToday'), t('colCover')]}
      >
        {people.map((person) => (
          <PersonRow
            key={person.id}
            person={person}
            world={world}
            selected={person.id === selectedId}
            onSelect={onSelect}
          />
        ))}
        {invitations.map((invitation) => (
          <InvitationRow
            key={invitation.id}
            invitation={invitation}
            selected={invitation.id === selectedId}
            onSelect={onSelect}
          />
        ))}
      </Ledger>
    </Board>
  )
}

/**
 * Passed through both kinds of row untouched, down to the shared one.
 */
interface Choice {
  readonly selected: boolean
  readonly onSelect: (id: string) => void
}

interface PersonRowProps extends Choice {
  readonly person: Person
  readonly world: World
}

/**
 * memo compares the props one by one. When the choice moves from one person to another, only those
 * two rows see selected change; the others are skipped as long as world and onSelect stay the same
 * objects.
 */
const PersonRow = memo(function PersonRow({ person, world, ...choice }: PersonRowProps) {
  const { t, format } = useTexts(teamWords)
  // The person looking at the screen; it marks their own chip and goes into the meta line.
  const viewer = usePerson()
  const stand = useStand()
  const today = todayCell(person, world, stand, t, format)
  return (
    <TeamRow
      {...choice}
      chip={<WhoChip initials={person.initials} me={person.id === viewer} guest={isGuest(person)} />}
      id={person.id}
      name={person.name}
      meta={personMetaLine(person, world, viewer, t, format)}
      role={t(`roleShort_${person.role}`)}
      stamps={<Stamps person={person} />}
      today={<LightLabel s={today.s}>{today.text}</LightLabel>}
      cover={coverCell(person, world, t, format)}
    />
  )
})

function Stamps({ person }: { readonly person: Person }) {
  const t = useWords(teamWords)
  // Guests leave before the stamps are worked out: a revoked guest reads like somebody with no
  // stamps, any other guest gets the text for never.
  if (isGuest(person)) return <span className="muted">{t(person.guest.revoked ? 'stampNothing' : 'stampNever')}</span>
  // The texts also serve as keys of the chips, so they have to differ within one person.
  const stamps = stampsCell(person, t)
  if (stamps.length === 0) return <span className="muted">{t('stampNothing')}</span>
  return (
    <span className="sicht">
      {stamps.map((stamp) => (
        <Chip key={stamp}>{stamp}</Chip>
      ))}
    </span>
  )
}

function InvitationRow({ invitation, ...choice }: Choice & { readonly invitation: Invitation }) {
  const { t, format } = useTexts(teamWords)
  const role = t(`role_${invitation.role}`)
  // Split so that a long address can break right after the @. Only the first two pieces are used,
  // so the address has to contain exactly one @.
  const [name, host] = invitation.email.split('@')
  return (
    <TeamRow
      {...choice}
      chip={<WhoChip initials="?" guest={invitation.role === 'adviser'} />}
      id={invitation.id}
      name={
        <>
          {name}@<wbr />
          {host}
        </>
      }
      meta={t('metaInvited', { date: format.date(stampDate(invitation.at)), role })}
      role={role}
      stamps={<span className="muted">{t('stampNothing')}</span>}
      today={<LightLabel s="none">{t('todayInvited')}</LightLabel>}
      cover={undefined}
    />
  )
}

/**
 * The cells arrive finished, so the shared row needs to know neither people nor invitations.
 */
interface TeamRowProps extends Choice {
  readonly chip: ReactNode
  readonly id: string
  readonly name: ReactNode
  readonly meta: string
  readonly role: string
  readonly stamps: ReactNode
  readonly today: ReactNode
  /**
   * Undefined means that nobody is named, and the row then writes its muted text; an empty string
   * would leave the cell blank.
   */
  readonly cover: string | undefined
}

/**
 * Binds the id to onSelect here, so that one handler can serve the whole table. The selection is
 * marked twice, by a class for the eye and by aria-current for screen readers.
 */
function TeamRow({ selected, onSelect, id, chip, name, meta, role, stamps, today, cover }: TeamRowProps) {
  const t = useWords(teamWords)
  return (
    <tr className={selected ? 'is-on' : undefined}>
      <td>
        <div className="person">
          {chip}
          <button type="button" className="rowbtn" data-row="" aria-current={selected} onClick={() => onSelect(id)}>
            {name}
          </button>
          <span className="meta">{meta}</span>
        </div>
      </td>
      <td>{role}</td>
      <td data-label={t('colStamps')}>{stamps}</td>
      <td>{today}</td>
      <td data-label={t('colCover')}>{cover ?? <span className="muted">{t('coverNone')}</span>}</td>
    </tr>
  )
}
