/*
 * Renders the fields for the recipient, the days and the download. They hold no state: values come
 * from choices and draft, and each change goes to onChange as a complete new ShareChoices. Another
 * recipient also brings another set of papers, while the remaining fields replace one value and
 * leave the ticks alone.
 */
import { Button, useWords } from '@kavold/ui'
import { useId } from 'react'
import { useTexts } from '../../blocks/format'
import { Switch } from '../../blocks/switch'
import { TextField } from '../../blocks/text-field'
import { customerName, nameWithCustomer } from '../../data/records/customers'
import { shareDays } from '../../data/records/papers'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { shareRecipients } from '../../data/views/papers/share-recipients'
import { folderWords } from '../folder.i18n'
import { chooseRecipient, otherAddress, type ShareChoices, type ShareDraft, type ShareOrigin } from './share-draft'

interface ShareToProps {
  readonly world: World
  /**
   * chooseRecipient needs it to know which share is being repeated, and so whose papers a new
   * recipient may get.
   */
  readonly origin: ShareOrigin
  readonly choices: ShareChoices
  /**
   * Has to be derived from the same choices, or the help text and the end date would describe
   * another state.
   */
  readonly draft: ShareDraft
  readonly onChange: (choices: ShareChoices) => void
}

/** To whom the papers go, and how long the link shows them. */
export function ShareTo(props: ShareToProps) {
  const t = useWords(folderWords)
  const { choices, onChange } = props
  return (
    <div className="share-to">
      <RecipientField {...props} />
      {choices.recipientKey === otherAddress && <TypedAddress {...props} />}
      <DaysField {...props} />
      <Switch
        label={t('allowDownload')}
        checked={choices.allowDownload}
        onChange={(allowDownload) => onChange({ ...choices, allowDownload })}
      />
    </div>
  )
}

/**
 * The select goes through chooseRecipient instead of copying the choices with a new key. Otherwise
 * the papers ticked for c-a/k-a would stay ticked for c-b/k-b. Ticks made by hand are replaced
 * too.
 */
function RecipientField({ world, origin, choices, draft: { request }, onChange }: ShareToProps) {
  const { t, format } = useTexts(folderWords)
  const helpId = useId()
  // `request` is the whole share, and its own `request` field holds when it was asked. With a
  // typed address the help stays away, and aria-describedby with it, as it would point to no
  // element.
  const asked = choices.recipientKey === otherAddress ? undefined : request?.request
  return (
    <div>
      <label>
        {t('fieldTo')}
        <select
          data-autofocus=""
          aria-describedby={asked && helpId}
          value={choices.recipientKey}
          onChange={({ target }) => onChange(chooseRecipient(world, origin, choices, target.value))}
        >
          {shareRecipients(world).map(({ key, name, customerId = '' }) => (
            <option key={key} value={key}>
              {nameWithCustomer(name, customerName(world, customerId))}
            </option>
          ))}
          <option value={otherAddress}>{t('toOther')}</option>
        </select>
      </label>
      {request && asked && (
        <p className="meta" id={helpId}>
          {t('helpRequest', {
            name: request.to.name,
            papers: t('papersCount', { n: request.papers.length }),
            date: format.date(stampDate(asked.at)),
          })}
        </p>
      )}
    </div>
  )
}

/**
 * The text is kept as typed, and chosenRecipient tidies it when the draft is made. Tidying at each
 * key would swallow the space after a first name before the surname is begun.
 */
function TypedAddress({ choices, onChange }: ShareToProps) {
  const t = useWords(folderWords)
  return (
    <>
      <TextField
        label={t('fieldName')}
        autoComplete="off"
        value={choices.typedName}
        onChange={(typedName) => onChange({ ...choices, typedName })}
      />
      <TextField
        label={t('fieldEmail')}
        type="email"
        autoComplete="off"
        value={choices.typedEmail}
        onChange={(typedEmail) => onChange({ ...choices, typedEmail })}
      />
    </>
  )
}

/**
 * The buttons show the choice by aria-pressed, and the date below them is the draft's: 14 days
 * from 2026-10-06 end on 2026-10-20.
 */
function DaysField({ choices, draft, onChange }: ShareToProps) {
  const { t, format } = useTexts(folderWords)
  // Ties the caption to the group, so that a bare number of days is announced with what it is for.
  const labelId = useId()
  return (
    <div role="group" aria-labelledby={labelId}>
      <p className="engrave" id={labelId}>
        {t('fieldDays')}
      </p>
      <div className="actions">
        {shareDays.map((days) => (
          <Button key={days} sm aria-pressed={days === choices.days} onClick={() => onChange({ ...choices, days })}>
            {t('days', { n: days })}
          </Button>
        ))}
      </div>
      <p className="meta">{t('helpUntil', { date: format.date(draft.validUntil, 'numeric') })}</p>
    </div>
  )
}
