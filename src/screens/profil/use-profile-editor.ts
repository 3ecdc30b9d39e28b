import { type Language, useWords } from '@kavold/ui'
import { useMemo, useState } from 'react'
import { createKept } from '../../blocks/kept'
import { useEdits } from '../../blocks/use-edits'
import { useRights, useRun } from '../../data/react'
import type { ProfileDraft } from '../../data/records/profile'
import type { World } from '../../data/records/world'
import { type Text3, trimText3, withoutCopies } from '../../data/values/text3'
import { isPublished } from '../../data/views/profile/profile'
import { profileChanges } from '../../data/views/profile/profile-changes'
import { profileEditorWords } from './profile-editor.i18n'

export interface ProfileEditor {
  /** As it would be saved: the person's edits, else the stored draft. */
  readonly draft: ProfileDraft
  /** What the text fields hold: no translation that only repeats the German text. */
  readonly typed: ProfileDraft
  readonly change: (changes: Partial<ProfileDraft>) => void
  /** The language of the preview, which is that of the text fields too. */
  readonly language: Language
  readonly setLanguage: (language: Language) => void
  readonly isReadOnly: boolean
  readonly canSave: boolean
  readonly canPublish: boolean
  /** How many things publishing would change on the page. */
  readonly changeCount: number
  readonly save: () => void
  readonly publish: () => void
  readonly discard: () => void
  /** After the edits were discarded by mistake. */
  readonly restore: () => void
}

/** What each panel of the editor gets. */
export interface PanelProps {
  readonly world: World
  readonly editor: ProfileEditor
}

const eachText = (draft: ProfileDraft, write: (text: Text3) => Text3): ProfileDraft => ({
  ...draft,
  line: write(draft.line),
  about: write(draft.about),
  hours: write(draft.hours),
})

const keptDraft = createKept<ProfileDraft | undefined>(undefined)

/** The person's edits stay, also while they look at the page, until they are saved, published or discarded. */
export function useProfileEditor(world: World): ProfileEditor {
  const t = useWords(profileEditorWords)
  const run = useRun()
  const isReadOnly = !useRights().send
  const { profile, workspace } = world
  const stored = useMemo(() => eachText(profile.draft, withoutCopies), [profile.draft])
  const edits = useEdits(stored, keptDraft)
  const { edited: typed, isChanged, change, drop, restore: takenBack } = edits
  const draft = useMemo(() => eachText(typed, trimText3), [typed])
  const [language, setLanguage] = useState<Language>(workspace.documentLanguage)
  const changeCount = profileChanges(world, draft).length
  return {
    draft,
    typed,
    change,
    discard: edits.discard,
    restore: edits.restore,
    language,
    setLanguage,
    isReadOnly,
    canSave: !isReadOnly && isChanged,
    canPublish: !isReadOnly && (!isPublished(profile) || changeCount > 0),
    changeCount,
    save: async () => {
      if (await run(({ commands }) => commands.profile.saveDraft(draft), { say: t('draftSaved'), takenBack })) drop()
    },
    publish: async () => {
      const given = isChanged ? draft : undefined
      if (await run(({ commands }) => commands.profile.publish(given), { say: t('published'), takenBack })) drop()
    },
  }
}
