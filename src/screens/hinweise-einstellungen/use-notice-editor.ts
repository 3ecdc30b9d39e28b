import { useWords } from '@kavold/ui'
import { createKept } from '../../blocks/kept'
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
  readonly discard: () => void
  /** After the edits were discarded by mistake. */
  readonly restore: () => void
}

const keptSettings = createKept<NoticeSettings | undefined>(undefined)

/** The acting person's edits stay until they are saved or discarded. */
export function useNoticeEditor(): NoticeEditor {
  const t = useWords(noticeSettingsWords)
  const run = useRun()
  const me = usePerson()
  const stored = useWorld((world) => noticeSettingsOf(world.people.get(me)))
  const { edited: settings, isChanged, change, drop, discard, restore } = useEdits(stored, keptSettings, me)
  return {
    settings,
    change,
    canSave: isChanged,
    discard,
    restore,
    save: async () => {
      const saved = await run(({ commands }) => commands.notices.save(settings), {
        say: t('saved'),
        takenBack: restore,
      })
      if (saved) drop()
    },
  }
}
