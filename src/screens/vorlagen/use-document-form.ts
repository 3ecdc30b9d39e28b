import { useWords } from '@kavold/ui'
import { createKept } from '../../blocks/kept'
import { useEdits } from '../../blocks/use-edits'
import { usePerson, useRun } from '../../data/react'
import type { DocumentSettings } from '../../data/records/workspace'
import type { World } from '../../data/records/world'
import { changesDocuments, documentSettingsOf, isBlockOn } from '../../data/views/settings/document-settings'
import { templatesWords } from './templates.i18n'

interface DocumentForm {
  /** The person's edits, else what is stored. */
  readonly form: DocumentSettings
  readonly change: (changes: Partial<DocumentSettings>) => void
  readonly isOwner: boolean
  readonly canSave: boolean
  readonly save: () => void
  readonly discard: () => void
  /** After the edits were discarded by mistake. */
  readonly restore: () => void
  /** A block that was just saved goes by its stored default again. */
  readonly forgetBlock: (id: string) => void
}

/** What each panel of the screen gets. */
export interface DocumentPanelProps {
  readonly world: World
  readonly documents: DocumentForm
}

const keptForm = createKept<DocumentSettings | undefined>(undefined)

/** The edits stay until they are saved or discarded. */
export function useDocumentForm(world: World): DocumentForm {
  const t = useWords(templatesWords)
  const run = useRun()
  const isOwner = usePerson() === world.workspace.ownerId
  const { edited: form, change, drop, discard, restore, setEdits } = useEdits(documentSettingsOf(world), keptForm)
  return {
    form,
    change,
    isOwner,
    canSave: isOwner && changesDocuments(world, form),
    discard,
    restore,
    async save() {
      const blocksOn = Object.fromEntries(world.settings.textBlocks.map((block) => [block.id, isBlockOn(block, form)]))
      const workspace = await run(({ commands }) => commands.settings.saveDocuments({ ...form, blocksOn }), {
        say: t('saved'),
        takenBack: restore,
      })
      if (workspace) drop()
    },
    forgetBlock: (id) =>
      setEdits((latest) => {
        if (!latest) return undefined
        const { [id]: _stored, ...blocksOn } = latest.blocksOn
        return { ...latest, blocksOn }
      }),
  }
}
