/*
 * Lets a person type an address, choose a role and send an invitation, with a preview of the mail
 * below the fields. The typed values live in `edited`, backed by a store at module level, and go
 * to the invite command on submit. A successful command clears the address and closes the overlay;
 * a failed one leaves the dialog as it is.
 */
import { Overlay, useOverlay, useWords } from '@kavold/ui'
import { DialogForm } from '../blocks/dialog-form'
import { createKept } from '../blocks/kept'
import { TextField } from '../blocks/text-field'
import { useEdits } from '../blocks/use-edits'
import { useRun, useWorld } from '../data/react'
import { type InviteRole, inviteRoles, ownerOf } from '../data/records/people'
import { tidy } from '../data/values/tidy'
import { teamWords } from './team.i18n'

/**
 * Registers the overlay's id with the library's types. `undefined` says that it is opened without
 * a payload.
 */
declare module '@kavold/ui/core' {
  interface AppOverlays {
    'ov-einladen': undefined
  }
}

interface TypedInvitation {
  readonly email: string
  readonly role: InviteRole
}

/**
 * The values that the form starts from while nothing is kept.
 */
const untyped: TypedInvitation = { email: '', role: 'office' }

/**
 * Created once for the module, so it doesn't belong to a single mounting of Invite.
 */
const keptTyped = createKept<TypedInvitation | undefined>(undefined)

/** Invites a person by mail. */
export const InviteOverlay = () => (
  <Overlay id="ov-einladen">
    <Invite />
  </Overlay>
)

function Invite() {
  const t = useWords(teamWords)
  const { close } = useOverlay()
  const run = useRun()
  const { edited, change, field } = useEdits(untyped, keptTyped)
  // The select further down hands back a plain string. It is looked up in `inviteRoles` to get a
  // typed role, and an unknown value leaves the present role in place.
  const { email, role } = edited

  const send = async () => {
    // The message is made before the command runs, while `email` still holds the address. Only the
    // message uses the tidied form; the command receives `edited` as typed.
    const say = t(role === 'adviser' ? 'inviteSaidGuest' : 'inviteSaid', { email: tidy(email) })
    const invited = await run(({ commands }) => commands.team.invite(edited), { say })
    // The early return keeps the overlay open and the typed values in place, so that they can be
    // corrected.
    if (!invited) return
    // The next person often gets the same role.
    change({ email: '' })
    close()
  }
  return (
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
      <TextField
        label={t('inviteMail')}
        id="ev-mail"
        required
        type="email"
        data-autofocus=""
        placeholder={t('invitePlaceholder')}
        {...field('email')}
      />
      <label>
        {t('inviteRole')}
        <select
          id="ev-role"
          value={role}
          onChange={({ target }) => change({ role: inviteRoles.find((known) => known === target.value) ?? role })}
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
  )
}

/** The mail as it will arrive. */
function InvitationMail() {
  const t = useWords(teamWords)
  const { name, firm } = useWorld((world) => world.workspace)
  // Undefined when no owner is found; the quote then gets no owner's name.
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
