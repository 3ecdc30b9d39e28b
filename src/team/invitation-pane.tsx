/*
 * Shows one open invitation with its role, address, date and inviter, and offers to withdraw it.
 * The invitation comes in as a prop, the inviter's name is looked up in the world, and withdrawing
 * runs a team command with the invitation's id.
 */
import { Button, KeyValueRows } from '@kavold/ui'
import { useTexts } from '../blocks/format'
import { useRun, useWorld } from '../data/react'
import type { Invitation } from '../data/records/people'
import { stampDate } from '../data/values/dates'
import { teamWords } from './team.i18n'

/** Somebody who was invited and hasn't come yet. */
export function InvitationPane({ invitation: { id, email, role, at, by } }: { readonly invitation: Invitation }) {
  const { t, format } = useTexts(teamWords)
  const run = useRun()
  // `by` is a person's id. If nobody is found under it, the name is undefined and the row further
  // down shows the date alone, without a trailing comma.
  const inviter = useWorld((world) => world.people.get(by)?.name)
  const withdraw = () => run(({ commands }) => commands.team.withdrawInvitation(id), { say: t('withdrawn', { email }) })
  return (
    <>
      <h2>{email}</h2>
      <p className="sub">{t(role === 'adviser' ? 'subInvitedGuest' : 'subInvited')}</p>
      <KeyValueRows
        rows={[
          { dt: t('kvRole'), dd: t(`role_${role}`) },
          { dt: t('kvEmail'), dd: email },
          {
            dt: t('kvInvited'),
            dd: [format.date(stampDate(at), 'numeric'), inviter].filter(Boolean).join(', '),
          },
        ]}
      />
      <div className="actions">
        <Button sm kind="quiet" onClick={withdraw}>
          {t('withdraw')}
        </Button>
      </div>
    </>
  )
}
