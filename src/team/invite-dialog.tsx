import { Overlay, useOverlay, useWords } from '@kavold/ui'
import { type FormEvent, useState } from 'react'
import { DialogForm } from '../blocks/dialog-form'
import { useRun, useWorld } from '../data/react'
import { type InviteRole, inviteRoles, ownerOf } from '../data/records/people'
import { tidy } from '../data/values/tidy'
import { teamWords } from './team.i18n'

declare module '@kavold/ui/core' {
  interface AppOverlays {
    'ov-einladen': undefined
  }
}

/** Invites a person by mail. What was typed outlives the dialog's closing, until it is sent. */
export function InviteOverlay() {
  const t = useWords(teamWords)
  const { close } = useOverlay()
  const run = useRun()
  const [email, setEmail] = useState('')
  const [role, setRole] = useState<InviteRole>('office')

  const send = async (event: FormEvent) => {
    event.preventDefault()
    const say = t(role === 'adviser' ? 'inviteSaidGuest' : 'inviteSaid', { email: tidy(email) })
    const invited = await run(({ commands }) => commands.team.invite({ email, role }), { say })
    if (!invited) return
    setEmail('')
    close()
  }
  return (
    <Overlay id="ov-einladen">
      <DialogForm
        title={t('inviteTitle')}
        sub={t('inviteSub')}
        submit={t('inviteSend')}
        cancel={t('cancel')}
        icon="send"
        noValidate
        onSubmit={send}
      >
        {/* The workspace refuses what is no address, in the person's own language. */}
        <label>
          {t('inviteMail')}
          <input
            id="ev-mail"
            type="email"
            data-autofocus=""
            placeholder={t('invitePlaceholder')}
            value={email}
            onChange={({ target }) => setEmail(target.value)}
          />
        </label>
        <label>
          {t('inviteRole')}
          <select
            id="ev-role"
            value={role}
            onChange={({ target }) => setRole(inviteRoles.find((known) => known === target.value) ?? role)}
          >
            {inviteRoles.map((offered) => (
              <option key={offered} value={offered}>
                {t(`inviteRole_${offered}`)}
              </option>
            ))}
          </select>
        </label>
        <InvitationMail />
      </DialogForm>
    </Overlay>
  )
}

/** The mail as it will arrive. */
function InvitationMail() {
  const t = useWords(teamWords)
  const { name, firm } = useWorld((world) => world.workspace)
  const owner = useWorld(ownerOf)?.name
  return (
    <div className="sheet">
      <p className="from">
        <span>{t('inviteTo')}</span>
        <span>{t('inviteFrom', { name, address: firm.email })}</span>
      </p>
      <blockquote>{t('inviteQuote', { owner, firm: name })}</blockquote>
      <p className="foot">{t('inviteFoot')}</p>
    </div>
  )
}
