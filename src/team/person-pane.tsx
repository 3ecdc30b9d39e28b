/*
 * Draws the details of one person: name, summary, facts, covers and actions. PersonPane collects
 * the world, the stand, the viewer and the texts once and passes them down as `around`, so its
 * blocks work from the same data. Guests get their own details and nothing else. The owner gets a
 * hint while closing the month is uncovered; everybody else gets a block by role and the action
 * buttons.
 */
import { Button, KeyValueRows, Plate, Plates, useOverlay } from '@kavold/ui'
import { useTexts } from '../blocks/format'
import { usePerson, useStand, useWorld } from '../data/react'
import { isGuest, type Person } from '../data/records/people'
import { findThread } from '../data/records/threads'
import { waitingPhotos } from '../data/views/outbox'
import { isCovered, standingCovers } from '../data/views/team/team'
import { CoverPane } from './cover-pane'
import { GuestDetails } from './guest-details'
import { type Around, personFacts, personSub } from './person-facts'
import { teamWords } from './team.i18n'
import { firstName } from './team-texts'

/**
 * PersonActions takes these props too, together with BlockProps.
 */
interface PersonPaneProps {
  readonly person: Person
  /** Brings the table of rights into view. */
  readonly onChangeRights: () => void
}

/** What one person may do, where they are today, and who stands in for them. */
export function PersonPane({ person, onChangeRights }: PersonPaneProps) {
  const { t, format } = useTexts(teamWords)
  // Hooks are called here, ahead of the branches in the markup, so their order doesn't depend on
  // who is shown.
  const around = { world: useWorld(), stand: useStand(), viewer: usePerson(), t, format }
  return (
    <>
      <h2>{person.name}</h2>
      <p className="sub">{personSub(person, around)}</p>
      {isGuest(person) ? (
        <GuestDetails guest={person} world={around.world} />
      ) : (
        <>
          <KeyValueRows rows={personFacts(person, around)} />
          {standingCovers(around.world, person.id).map((cover) => (
            <CoverPane key={cover.id} cover={cover} world={around.world} />
          ))}
          {person.id === around.world.workspace.ownerId ? (
            <OwnerWithoutCover person={person} around={around} />
          ) : (
            <>
              <RoleBlock person={person} around={around} />
              <PersonActions person={person} around={around} onChangeRights={onChangeRights} />
            </>
          )}
        </>
      )}
    </>
  )
}

interface BlockProps {
  readonly person: Person
  readonly around: Around
}

/** Nobody but the owner closes the month until somebody has accepted to. */
function OwnerWithoutCover({ person, around: { world, t } }: BlockProps) {
  // Stays above the early return, because React needs the same hooks in the same order at each
  // render.
  const { open } = useOverlay()
  // Asks about `closeMonth` alone; a cover for other items doesn't remove the hint.
  if (isCovered(world, person.id, 'closeMonth')) return null
  return (
    <div className="stack">
      <Plates label={t('coverPlateTitle')}>
        <Plate s="unk" title={t('coverPlateTitle')} src={t('coverPlateSrc')} state={t('coverPlateState')} />
      </Plates>
      <div className="actions">
        <Button sm onClick={() => open('ov-uebergabe')}>
          {t('coverPlateAdd')}
        </Button>
      </div>
    </div>
  )
}

function RoleBlock({ person, around }: BlockProps) {
  const { world, stand, t } = around
  // The first waiting photo, or undefined if the list is empty. It is used for journeymen only,
  // who get a plate for this one even if more are waiting.
  const [photo] = waitingPhotos(stand, person.id)
  switch (person.role) {
    case 'office':
      return null
    case 'journeyman':
      return photo && <WaitingPhoto at={photo.at} bytes={photo.bytes} around={around} />
    default: {
      // The note is for trainees who can't send. Once they have that right, it goes away.
      if (person.rights.send) return null
      // The first person named at the trainee's site counts as the boss. If there is no site, no
      // companion or no such person, firstName gives an empty text and the note for somebody alone
      // is used.
      const boss = firstName(world.people.get(person.site?.with?.[0]))
      const name = firstName(person)
      return <p className="small muted">{boss ? t('traineeNote', { name, boss }) : t('traineeNoteAlone', { name })}</p>
    }
  }
}

interface WaitingPhotoProps extends Pick<BlockProps, 'around'> {
  readonly at: string
  readonly bytes: number
}

function WaitingPhoto({ at, bytes, around: { t, format } }: WaitingPhotoProps) {
  return (
    <Plates label={t('photoWaiting')}>
      <Plate
        s="wait"
        title={t('photoWaiting')}
        src={t('photoWaitingSrc', { time: format.time(at), size: format.megabytes(bytes) })}
        state={t('photoWaitingState')}
      />
    </Plates>
  )
}

function PersonActions({ person: { id, role }, around: { world, t }, onChangeRights }: BlockProps & PersonPaneProps) {
  // Looks for the conversation with this colleague. Without one there is nowhere to lead to, so
  // the button for writing is left out.
  const thread = findThread(world.threads, 'colleague', id)
  // The link to the offline page is drawn for journeymen only, while the button for rights is
  // there for everybody who gets this block.
  return (
    <div className="actions">
      {thread && (
        <Button sm to={`/gespraeche?id=${thread.id}`}>
          {t('write')}
        </Button>
      )}
      {role === 'journeyman' && (
        <Button sm kind="quiet" to={`/offline?id=${id}`}>
          {t('phoneOffline')}
        </Button>
      )}
      <Button sm kind="quiet" onClick={onChangeRights}>
        {t('changeRights')}
      </Button>
    </div>
  )
}
