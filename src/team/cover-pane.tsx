/*
 * Shows one hand-over to whoever is looking and words it by two questions: has it been accepted,
 * and is the viewer the one concerned. CoverPane puts the trail of steps, the items and a closing
 * note into a panel, and adds the accept button only for the recipient of a hand-over that is
 * still open. The parts keep no state; each works its wording out again from the same cover and
 * world, with world.now as today.
 */
import { Button, Panel, Plate, PlateNote, Plates, StepTrail } from '@kavold/ui'
import { useTexts } from '../blocks/format'
import { usePerson, useRun } from '../data/react'
import type { Cover } from '../data/records/people'
import type { World } from '../data/records/world'
import { stampDate } from '../data/values/dates'
import { coverItemLights, handOverItemMeta } from './hand-over-items'
import { teamWords } from './team.i18n'
import { dayWord, firstName } from './team-texts'

interface CoverPaneProps {
  readonly cover: Cover
  readonly world: World
}

/** A hand-over on its way: what it holds, who has accepted it, and from when to when it holds. */
export function CoverPane({ cover, world }: CoverPaneProps) {
  const { t, format } = useTexts(teamWords)
  const viewer = usePerson()
  const { accepted, items, note } = cover
  const recipient = world.people.get(cover.to)?.name
  // Worked out even while nobody has accepted. There is no name to show then, and the panel's
  // subtitle takes the waiting text instead.
  const acceptedWord =
    accepted?.by === viewer
      ? t('coverAcceptedByYou')
      : t('coverAcceptedBy', { name: world.people.get(accepted?.by)?.name })
  return (
    <Panel title={t('coverHead')} sub={accepted ? acceptedWord : t('coverWaitingFor', { name: recipient })}>
      <CoverTrail cover={cover} world={world} />
      {note && <p>{format.text(note)}</p>}
      <Plates list label={t('handoverItems')}>
        {items.map((item) => (
          <Plate
            key={item}
            item
            s={coverItemLights[item]}
            title={t(`item_${item}`)}
            src={handOverItemMeta(world, item, t, format)}
          />
        ))}
      </Plates>
      <CoverNote cover={cover} world={world} />
      {!accepted && cover.to === viewer && <AcceptCover cover={cover} world={world} />}
    </Panel>
  )
}

function CoverTrail({ cover: { prepared, accepted, start, end }, world }: CoverPaneProps) {
  const { t, format } = useTexts(teamWords)
  // For stamps, which carry a time of day; start and end are plain dates already and go to the
  // format directly.
  const dayOf = (stamp: string) => format.date(stampDate(stamp))
  const today = stampDate(world.now)
  const day = dayWord(start, today, t, format)
  const starts = { label: t('coverStarts', { day }) }
  // Exactly one step is current. With today the 10th and a start on the 13th, an accepted cover
  // waits at its start; on the 13th itself it already counts as running. Without acceptance the
  // waiting step is current, and the start follows only while it lies ahead.
  const way = accepted
    ? [
        { s: 'ok', label: t('coverAccepted', { date: dayOf(accepted.at), time: format.time(accepted.at) }) } as const,
        start > today ? { ...starts, current: true } : { label: t('coverRunning', { day }), current: true },
      ]
    : [{ label: t('coverAwaiting'), current: true }, ...(start > today ? [starts] : [])]
  return (
    <StepTrail
      label={t('coverTrail')}
      steps={[
        { s: 'ok', label: t('coverPrepared', { date: dayOf(prepared) }) },
        ...way,
        { label: t('coverEnds', { date: format.date(end) }) },
      ]}
    />
  )
}

/**
 * Whoever accepted reads only the giver's name, because the other name would be their own;
 * everybody else reads both.
 */
function CoverNote({ cover: { from, to, start, accepted }, world }: CoverPaneProps) {
  const { t, format } = useTexts(teamWords)
  const viewer = usePerson()
  const names = { name: firstName(world.people.get(from)), to: firstName(world.people.get(to)) }
  const day = dayWord(start, stampDate(world.now), t, format)
  if (!accepted) return <PlateNote>{t('coverNoteWaiting', names)}</PlateNote>
  return (
    <PlateNote>
      {accepted.by === viewer ? t('coverNoteYou', { name: names.name, day }) : t('coverNote', { ...names, day })}
    </PlateNote>
  )
}

/**
 * Has no check of its own for who may accept: CoverPane's condition decides whether the button is
 * there at all.
 */
function AcceptCover({ cover: { id, from, start, end }, world }: CoverPaneProps) {
  const { t, format } = useTexts(teamWords)
  const run = useRun()
  const facts = { name: world.people.get(from)?.name, from: format.date(start), to: format.date(end) }
  return (
    <div className="actions">
      <Button
        sm
        kind="primary"
        onClick={() => run(({ commands }) => commands.team.acceptCover(id), { say: t('accepted', facts) })}
      >
        {t('accept')}
      </Button>
    </div>
  )
}
