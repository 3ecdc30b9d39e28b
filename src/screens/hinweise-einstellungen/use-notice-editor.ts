import { useWords } from '@kavold/ui'
import { useState } from 'react'
import { usePerson, useRun, useWorld } from '../../data/react'
import { type NoticeSettings, noticeSettingsOf } from '../../data/records/notices'
import { noticeSettingsWords } from './notice-settings.i18n'

/** Compared as they are written, since settings are a plain record. */
const isSame = (a: NoticeSettings, b: NoticeSettings) => JSON.stringify(a) === JSON.stringify(b)

export interface NoticeEditor {
  /** What the controls show: the person's edits, else what is stored. */
  readonly settings: NoticeSettings
  readonly change: (changes: Partial<NoticeSettings>) => void
  readonly canSave: boolean
  readonly save: () => void
}

/** The acting person's edits stay here until they are saved. */
export function useNoticeEditor(): NoticeEditor {
  const t = useWords(noticeSettingsWords)
  const run = useRun()
  const me = usePerson()
  const stored = useWorld((world) => noticeSettingsOf(world.people.get(me)))
  const [edits, setEdits] = useState<NoticeSettings>()
  const settings = edits ?? stored
  return {
    settings,
    change: (changes) => setEdits({ ...settings, ...changes }),
    canSave: !isSame(settings, stored),
    save: async () => {
      const saved = await run(({ commands }) => commands.notices.save(settings), { say: t('saved') })
      // What was changed meanwhile stays.
      if (saved) setEdits((latest) => (latest === edits ? undefined : latest))
    },
  }
}
