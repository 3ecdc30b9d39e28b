/*
 * Returns a function that records an export request, takes a fresh snapshot and downloads it as
 * JSON.
 */
import { useWords } from '@kavold/ui'
import { downloadFile } from '../../browser/download'
import { useRepository, useRun, useStand, useWorld } from '../../data/react'
import { exportFileName, writeWorkspaceExport } from '../../data/views/account/workspace-export'
import { accountWords } from './account.i18n'

/** Records the request, then hands the workspace to the browser as a file, with the request in it. */
export function useWorkspaceExport(): () => Promise<void> {
  const t = useWords(accountWords)
  const repository = useRepository()
  const run = useRun()
  const stand = useStand()
  // This name serves the message only; the download takes its own from the snapshot.
  const file = useWorld(exportFileName)
  return async () => {
    const requested = await run(({ commands }) => commands.account.requestExport(), {
      say: t('exported', { file }),
      undoable: false,
    })
    // If the request didn't go through, nothing is downloaded.
    if (!requested) return
    // Read after the command, because a world taken at render time would lack the request.
    const world = await repository.snapshot()
    const isSample = (stand?.mode ?? repository.kind) === 'fixtures'
    downloadFile(exportFileName(world), 'application/json', writeWorkspaceExport(world, isSample))
  }
}
