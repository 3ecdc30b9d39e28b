/*
 * Asks for a reason and sends the refusal. It holds no state: the chosen reason comes in as a
 * prop, and changes and the final press go back to the parent.
 */
import { Button, localeTags, Notice } from '@kavold/ui'
import { type Format, useTexts } from '../../blocks/format'
import { declineReasons } from '../../data/records/vocabulary'
import { offerPageWords } from './offer-page.i18n'
import type { DeclineReasonId } from './use-offer-page'

interface DeclinePanelProps {
  readonly firm: string
  readonly reason: DeclineReasonId
  /**
   * Called with an id from `declineReasons`. The select looks it up by the option's position,
   * which works because the options are drawn from that same list in the same order. Should the
   * position match nothing, the first reason is taken.
   */
  readonly onReason: (reason: DeclineReasonId) => void
  readonly onDecline: () => void
}

/** Reasons are stored as parts of a sentence; here each stands alone. */
const standingAlone = (text: string, { lang }: Format) =>
  text.slice(0, 1).toLocaleUpperCase(localeTags[lang]) + text.slice(1)

export function DeclinePanel({ firm, reason, onReason, onDecline }: DeclinePanelProps) {
  const { t, format } = useTexts(offerPageWords)
  return (
    <Notice
      quiet
      title={t('declineHead', { firm })}
      actions={
        <Button kind="stop" onClick={onDecline}>
          {t('declineSend')}
        </Button>
      }
    >
      <label>
        {t('reasonLabel')}{' '}
        <select
          value={reason}
          onChange={({ target }) => onReason(declineReasons[target.selectedIndex]?.id ?? declineReasons[0].id)}
        >
          {declineReasons.map(({ id, text }) => (
            <option key={id} value={id}>
              {standingAlone(format.text(text), format)}
            </option>
          ))}
        </select>
      </label>
      <p>{t('declineNote', { firm })}</p>
    </Notice>
  )
}
