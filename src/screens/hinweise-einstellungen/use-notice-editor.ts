import { useWords } from '@kavold/ui'
import { useEdits } from '../../blocks/use-edits'
import { usePerson, useRun, useWorld } from '../../data/react'
import { type NoticeSettings, noticeSettingsOf } from '../../data/records/notices'
import { noticeSettingsWords } from './notice-settings.i18n'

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
  const { edited: settings, isChanged, change, drop } = useEdits(stored)
  return {
    settings,
    change,
    canSave: isChanged,
    save: async () => {
      const saved = await run(({ commands }) => commands.notices.save(settings), { say: t('saved') })
      if (saved) drop()
    },
  }
}
