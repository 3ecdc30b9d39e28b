/*
 * Shows the team screen in one of two forms: a short notice for somebody who works alone, or the
 * board of people with the rights below it. In the second form one selected id ties the parts
 * together: the board sets it, and the inspector shows the person or invitation it belongs to. The
 * dialogs stand beside the content and are opened by name through the overlay.
 */
import { Button, MainHead, Notice, useOverlay, useWords } from '@kavold/ui'
import { memo, useRef } from 'react'
import { useSelection } from '../../browser/selection'
import { useWorld } from '../../data/react'
import type { World } from '../../data/records/world'
import { headCount, invitationsByTime, peopleByRole, worksAlone } from '../../data/views/team/team'
import { Work } from '../../shell/work'
import { HandOverOverlay } from '../../team/hand-over-dialog'
import { InvitationPane } from '../../team/invitation-pane'
import { InviteOverlay } from '../../team/invite-dialog'
import { PersonPane } from '../../team/person-pane'
import { teamWords } from '../../team/team.i18n'
import { PeopleBoard } from './people-board'
import { RightsMatrix } from './rights-matrix'
import './team.css'

/** Who is here today, who stands in for whom, and what everybody may do. */
export default function Team() {
  const t = useWords(teamWords)
  const world = useWorld()
  if (!worksAlone(world)) return <TeamAtWork world={world} />
  return (
    <Work>
      <MainHead title={t('title')} sub={t('subAlone')} />
      <WorkingAlone />
    </Work>
  )
}

function TeamAtWork({ world }: { readonly world: World }) {
  const t = useWords(teamWords)
  const rights = useRef<HTMLDivElement>(null)
  // People first, then invitations, the same order in which the board lists them. The first id is
  // the default choice, so it falls on the board's top row.
  const ids = [...peopleByRole(world), ...invitationsByTime(world)].map(({ id }) => id)
  const [selectedId, select] = useSelection(new Set(ids), ids[0] ?? '')
  const person = world.people.get(selectedId)
  const invitation = world.invitations.get(selectedId)

  // Handed to the person pane, so that its button leads to the rights on the same page.
  const showRights = () => {
    rights.current?.scrollIntoView({ block: 'start' })
    // scrollIntoView has just put the block at the top; a plain focus could scroll again and move
    // it. Disabled inputs are passed over, and with no enabled one the page only scrolls.
    rights.current?.querySelector<HTMLInputElement>('input:enabled')?.focus({ preventScroll: true })
  }
  // The invitation is asked first; if neither lookup finds the id, there is no inspector.
  const details = invitation ? (
    <InvitationPane invitation={invitation} />
  ) : (
    person && <PersonPane person={person} onChangeRights={showRights} />
  )
  return (
    <Work inspector={details && { label: t('inspectorLabel'), children: details }}>
      <TeamHead world={world} />
      <div className="stack">
        <PeopleBoard world={world} selectedId={selectedId} onSelect={select} />
        <div ref={rights}>
          <RightsMatrix world={world} />
        </div>
        <WorkingAlone />
      </div>
      <InviteOverlay />
      <HandOverOverlay />
    </Work>
  )
}

function TeamHead({ world }: { readonly world: World }) {
  const t = useWords(teamWords)
  const { open } = useOverlay()
  const { staff, guests } = headCount(world)
  const invited = world.invitations.size
  // Staff and guests are named even at zero, invitations only from one upwards.
  const counts = [
    t('nPersons', { n: staff }),
    invited > 0 && t('nInvited', { n: invited }),
    t('nGuests', { n: guests }),
  ]
  return (
    <MainHead
      look="explains"
      title={t('title')}
      sub={t('sub', { counts: counts.filter(Boolean).join(', ') })}
      actions={
        <>
          <Button icon="handover" onClick={() => open('ov-uebergabe')}>
            {t('handover')}
          </Button>
          <Button kind="primary" icon="invite" onClick={() => open('ov-einladen')}>
            {t('invite')}
          </Button>
        </>
      }
    />
  )
}

/**
 * Takes no props, so memo spares it a render whenever the team around it changes.
 */
const WorkingAlone = memo(function WorkingAlone() {
  const t = useWords(teamWords)
  const { open } = useOverlay()
  return (
    <Notice
      quiet
      title={t('aloneTitle')}
      actions={
        <>
          <Button sm onClick={() => open('ov-ws')}>
            {t('aloneWorkspaces')}
          </Button>
          <Button sm kind="quiet" to="/einrichten">
            {t('aloneSize')}
          </Button>
        </>
      }
    >
      <p>{t('aloneText')}</p>
    </Notice>
  )
})
