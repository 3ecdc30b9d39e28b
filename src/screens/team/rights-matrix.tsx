/*
 * Draws the rights as a table, one row for each right and one column for each person, and lets the
 * owner switch them in place. The cells hold no state of their own: they show what is stored on
 * the person, and a change goes out as a command. Each cell decides by itself whether it can be
 * switched, from the viewer, the person and the owner's id.
 */
import { GridWrap, MatrixCell, Panel, RowHeader, useWords, WhoChip } from '@kavold/ui'
import { memo } from 'react'
import { usePerson, useRun } from '../../data/react'
import { isGuest, type Person, type Right, rightKeys } from '../../data/records/people'
import type { World } from '../../data/records/world'
import { peopleByRole } from '../../data/views/team/team'
import { teamWords } from '../../team/team.i18n'

/** What everybody may do. The owner switches the rights of the others, one by one. */
export const RightsMatrix = memo(function RightsMatrix({ world }: { readonly world: World }) {
  const t = useWords(teamWords)
  const viewer = usePerson()
  // The head and each row run through this same list; ordering one of them differently would put
  // rights under the wrong person.
  const people = peopleByRole(world)
  return (
    <Panel title={t('rightsTitle')} sub={t('rightsSub')}>
      <GridWrap>
        <table className="matrix roles" aria-label={t('rightsLabel')}>
          <thead>
            <tr>
              <th scope="col">{t('rightsRight')}</th>
              {people.map((person) => (
                <th key={person.id} scope="col">
                  <WhoChip size="s" initials={person.initials} me={person.id === viewer} guest={isGuest(person)} />
                  <span>{t(`roleShort_${person.role}`)}</span>
                </th>
              ))}
            </tr>
          </thead>
          <tbody>
            {rightKeys.map((right) => (
              <tr key={right}>
                <RowHeader title={t(`right_${right}`)} meta={t(`rightMeta_${right}`)} />
                {people.map((person) => (
                  <RightCell key={person.id} person={person} right={right} ownerId={world.workspace.ownerId} />
                ))}
              </tr>
            ))}
          </tbody>
        </table>
      </GridWrap>
      <p className="small muted">{t('rightsNote')}</p>
      {viewer !== world.workspace.ownerId && <p className="small muted">{t('rightsOwnerOnly')}</p>}
    </Panel>
  )
})

interface RightCellProps {
  readonly person: Person
  readonly right: Right
  readonly ownerId: string
}

/**
 * It takes the owner's id instead of the world, so a new world alone does not change its props and
 * the memo can hold.
 */
const RightCell = memo(function RightCell({ person, right, ownerId }: RightCellProps) {
  const t = useWords(teamWords)
  const run = useRun()
  const isOwner = usePerson() === ownerId
  // The rights of the owner and of guests cannot be switched, whoever is looking.
  const isFixed = person.id === ownerId || isGuest(person)
  // As it is stored: a guest whose access was withdrawn gets the same back.
  const has = person.rights[right]
  // The name depends on the person, not on the viewer: a guest without the right gets "never",
  // while a journeyman gets the plain name even where the switch is disabled.
  const label = !isFixed ? 'ariaRight' : has ? 'ariaAlways' : 'ariaNever'
  const rightText = t(`rightAria_${right}`)
  const change = (on: boolean) =>
    run(({ commands }) => commands.team.setRight(person.id, right, on), {
      say: t(on ? 'rightOn' : 'rightOff', { name: person.name, right: rightText }),
    })
  return (
    <MatrixCell
      name={t(label, { role: t(`roleShort_${person.role}`), right: rightText })}
      checked={has}
      disabled={isFixed || !isOwner}
      onChange={change}
    />
  )
})
