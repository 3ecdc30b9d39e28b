import { type Language, useWords } from '@kavold/ui'
import { useState } from 'react'
import { useRights, useRun } from '../../data/react'
import type { Profile, ProfileDraft } from '../../data/records/profile'
import type { World } from '../../data/records/world'
import { isPublished } from '../../data/views/profile/profile'
import { profileChanges } from '../../data/views/profile/profile-changes'
import { profileEditorWords } from './profile-editor.i18n'

/** Compared as they are written, since a draft is a plain record. */
const isSameDraft = (a: ProfileDraft, b: ProfileDraft) => JSON.stringify(a) === JSON.stringify(b)

export interface ProfileEditor {
  /** What the fields and the preview show: the person's edits, else the stored draft. */
  readonly draft: ProfileDraft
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
}

/** The person's edits stay here until they are saved as the draft or published. */
export function useProfileEditor(world: World): ProfileEditor {
  const t = useWords(profileEditorWords)
  const run = useRun()
  const isReadOnly = !useRights().send
  const { profile, workspace } = world
  const [edits, setEdits] = useState<ProfileDraft>()
  const [language, setLanguage] = useState<Language>(workspace.documentLanguage)

  const draft = edits ?? profile.draft
  const isChanged = !isSameDraft(draft, profile.draft)
  const changeCount = profileChanges(world, draft).length

  const dropEdits = (profile: Profile | undefined) => {
    // What was typed meanwhile stays.
    if (profile) setEdits((latest) => (latest === edits ? undefined : latest))
  }
  const takenBack = () => setEdits((latest) => latest ?? edits)
  return {
    draft,
    change: (changes) => setEdits({ ...draft, ...changes }),
    language,
    setLanguage,
    isReadOnly,
    canSave: !isReadOnly && isChanged,
    canPublish: !isReadOnly && (!isPublished(profile) || changeCount > 0),
    changeCount,
    save: async () =>
      dropEdits(await run(({ commands }) => commands.profile.saveDraft(draft), { say: t('draftSaved'), takenBack })),
    publish: async () => {
      const given = isChanged ? draft : undefined
      dropEdits(await run(({ commands }) => commands.profile.publish(given), { say: t('published'), takenBack }))
    },
  }
}
