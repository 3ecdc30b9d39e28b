/*
 * Takes down a visitor's request and submits it as a command. The typed texts are held by
 * useEdits, and the list of missing fields, worked out anew at each render, blocks both the button
 * and send. Once the command succeeds, the edits are dropped and the request goes to onSent, by
 * which AskSheet replaces the form with the answer.
 */
import { Button, useWords } from '@kavold/ui'
import type { FormEvent, Ref } from 'react'
import { createKept } from '../../blocks/kept'
import { emptyFields, Missing } from '../../blocks/missing'
import { missingWords } from '../../blocks/missing.i18n'
import { LongTextField, TextField } from '../../blocks/text-field'
import { useEdits } from '../../blocks/use-edits'
import { useRun } from '../../data/react'
import type { ProfileRequest } from '../../data/rules/profile-requests'
import { tidy } from '../../data/values/tidy'
import { profilePageWords } from '../../profile/profile-page.i18n'

interface AskFormProps {
  /** The first field. */
  readonly ref: Ref<HTMLTextAreaElement>
  readonly firm: string
  /**
   * Only decides whether the field is drawn; the request has a place entry either way.
   */
  readonly asksPlace: boolean
  readonly onSent: (request: ProfileRequest) => void
}

const nothingTyped: ProfileRequest = { text: '', name: '', organisation: '', place: '', email: '' }

/**
 * Made at module level, so it isn't tied to one mounting of the form.
 */
const keptRequest = createKept<ProfileRequest | undefined>(undefined)

export function AskForm({ ref, firm, asksPlace, onSent }: AskFormProps) {
  const t = useWords(profilePageWords)
  const run = useRun()
  const { edited: request, field, drop } = useEdits(nothingTyped, keptRequest)
  // Keyed by the words that name the fields, because the result goes straight to Missing for
  // display.
  const missing = emptyFields({ [useWords(missingWords)('about')]: request.text, [t('fieldName')]: request.name })

  const send = async (event: FormEvent) => {
    // Without this the browser would submit the form itself and load the page anew.
    event.preventDefault()
    if (missing.length > 0) return
    // The message speaks of a copy only if something is left of the email address after tidy.
    const inquiry = await run(({ commands }) => commands.profile.submitRequest(request), {
      say: t(tidy(request.email) ? 'arrivedSaidCopy' : 'arrivedSaid', { firm }),
      undoable: false,
    })
    // No inquiry came of it, so the form stays with its text and can be sent again.
    if (!inquiry) return
    // Must wait for success, or a failed request would lose its text. The constant request still
    // holds what was sent, so onSent gets it even after the drop.
    drop()
    onSent(request)
  }
  return (
    <form className="stack" onSubmit={send}>
      <LongTextField label={t('fieldWhat')} ref={ref} id="ps-was" required rows={4} {...field('text')} />
      <div className="pair">
        <TextField label={t('fieldName')} id="ps-name" required autoComplete="name" {...field('name')} />
        <TextField
          label={t('fieldOrganisation')}
          id="ps-firma"
          autoComplete="organization"
          {...field('organisation')}
        />
      </div>
      <div className="pair">
        {asksPlace && <TextField label={t('fieldPlace')} id="ps-ort" {...field('place')} />}
        <TextField label={t('fieldMail')} id="ps-mail" type="email" autoComplete="email" {...field('email')} />
      </div>
      <div className="actions">
        <Button type="submit" kind="primary" icon="send" disabled={missing.length > 0}>
          {t('send')}
        </Button>
        <Missing what={missing} />
      </div>
      <p className="small muted">{t('noObligation')}</p>
    </form>
  )
}
