/*
 * Draws the head of the folder page, with one button that opens the overlay for a new paper and
 * one for sharing the folder.
 */
import { Button, MainHead, useOverlay, useWords } from '@kavold/ui'
import type { World } from '../../data/records/world'
import { openShareRequestCount } from '../../data/views/papers/papers'
import { folderWords } from '../../papers/folder.i18n'

/**
 * The share button carries the number of open requests. A count of 0 becomes undefined, so that no
 * number is handed over when nobody is waiting.
 */
export function FolderHead({ world }: { readonly world: World }) {
  const t = useWords(folderWords)
  const { open } = useOverlay()
  return (
    <MainHead
      look="explains"
      title={t('title')}
      sub={t('sub', { firm: world.workspace.name })}
      actions={
        <>
          <Button icon="upload" onClick={() => open('ov-papier')}>
            {t('addPaper')}
          </Button>
          <Button
            kind="primary"
            icon="share"
            count={openShareRequestCount(world) || undefined}
            onClick={() => open('ov-mappe-teilen')}
          >
            {t('share')}
          </Button>
        </>
      }
    />
  )
}
