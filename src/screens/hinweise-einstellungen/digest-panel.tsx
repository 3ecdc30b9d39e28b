/*
 * Shows two radio groups, one for the rhythm of the digest mail and one for the weekend, both
 * drawn by the generic Choice. The chosen value is read from the shared editor, and a pick goes
 * back through change as a patch with one field.
 */
import { Panel, useWords } from '@kavold/ui'
import { useId } from 'react'
import type { NoticeSettings } from '../../data/records/notices'
import { noticeSettingsWords } from './notice-settings.i18n'
import type { NoticeEditor } from './use-notice-editor'

/**
 * The order here is the order on the screen. The type check rejects a value the settings don't
 * know but doesn't notice a missing one, so a new value must be added by hand, with its word.
 */
const digests = ['morning', 'twice', 'instant', 'never'] as const satisfies readonly NoticeSettings['digest'][]
const weekends = ['deadlines', 'all', 'none'] as const satisfies readonly NoticeSettings['weekend'][]

/** How often the digest comes, and what rings at the weekend. */
export function DigestPanel({ editor: { settings, change } }: { readonly editor: NoticeEditor }) {
  const t = useWords(noticeSettingsWords)
  return (
    <Panel title={t('digestTitle')}>
      <Choice
        label={t('digestMail')}
        options={digests}
        word={(digest) => t(`digest_${digest}`)}
        chosen={settings.digest}
        onChoose={(digest) => change({ digest })}
      />
      <Choice
        label={t('weekend')}
        options={weekends}
        word={(weekend) => t(`weekend_${weekend}`)}
        chosen={settings.weekend}
        onChoose={(weekend) => change({ weekend })}
      />
    </Panel>
  )
}

interface ChoiceProps<T extends string> {
  readonly label: string
  readonly options: readonly T[]
  readonly word: (option: T) => string
  readonly chosen: T
  readonly onChoose: (option: T) => void
}

function Choice<T extends string>({ label, options, word, chosen, onChoose }: ChoiceProps<T>) {
  // One id does two jobs: it ties the group to its visible label, and as the shared name of the
  // inputs it keeps this group's radios apart from the other group's.
  const id = useId()
  return (
    <div className="choice" role="radiogroup" aria-labelledby={id}>
      <span className="lab" id={id}>
        {label}
      </span>
      {options.map((option) => (
        <label key={option} className="opt">
          <input type="radio" name={id} checked={option === chosen} onChange={() => onChoose(option)} />
          <span>{word(option)}</span>
        </label>
      ))}
    </div>
  )
}
