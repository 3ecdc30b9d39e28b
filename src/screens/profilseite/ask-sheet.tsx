/*
 * Switches between the request form and the answer that replaces it once the request is sent.
 * AskForm reports the sent request through setSent, and the email in it decides whether the answer
 * mentions a copy or gives the phone number.
 */
import { fillWithNodes, Icon, Notice, useWords } from '@kavold/ui'
import { useRef, useState } from 'react'
import type { ProfileLive } from '../../data/records/profile'
import type { ProfileRequest } from '../../data/rules/profile-requests'
import { tidy } from '../../data/values/tidy'
import { PhoneLink } from '../../profile/profile-body'
import { profilePageWords } from '../../profile/profile-page.i18n'
import { AskForm } from './ask-form'
import './ask-sheet.css'

interface AskSheetProps {
  readonly firm: string
  readonly live: ProfileLive
  /** The page says that answers usually come on the same day. */
  readonly answersFast: boolean
}

/**
 * Used in two ways: the heading's button calls it for the first field, and the answer takes it as
 * its ref, so focus moves there when the form disappears. As a constant outside the component it
 * runs once at mounting; an inline function would pull the focus back at each render. React may
 * pass null at unmounting, hence the optional call.
 */
const focus = (element: HTMLElement | null) => element?.focus()

/** The paper on which a visitor writes a request, and then finds the answer. */
export function AskSheet({ firm, live, answersFast }: AskSheetProps) {
  const t = useWords(profilePageWords)
  const [sent, setSent] = useState<ProfileRequest>()
  const firstField = useRef<HTMLTextAreaElement>(null)
  return (
    <div className="ask">
      <div className="ask-sheet">
        <h2>
          {sent ? (
            t('ask')
          ) : (
            <button type="button" onClick={() => focus(firstField.current)}>
              {t('ask')}
              <Icon name="chev-d" />
            </button>
          )}
        </h2>
        {sent ? (
          <div ref={focus} tabIndex={-1} className="ask-answer">
            <Notice quiet s="ok" title={t('arrivedHead')}>
              {answersFast && <p>{t('arrivedAnswer', { firm })}</p>}
              <p>
                {tidy(sent.email)
                  ? t('arrivedCopy')
                  : fillWithNodes(t('arrivedNoMail'), { firm, phone: <PhoneLink phone={live.phone} /> })}
              </p>
            </Notice>
          </div>
        ) : (
          <AskForm ref={firstField} firm={firm} asksPlace={live.form.place} onSent={setSent} />
        )}
      </div>
    </div>
  )
}
