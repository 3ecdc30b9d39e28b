/*
 * Lays out the account page from the current world and decides what the owner sees beyond the
 * others. The page creates a single export function and shares it with the head, the data panel
 * and the closing dialog. That dialog is mounted here but opened from the data panel through its
 * overlay id. Both the notice and the dialog follow `closing` in the workspace, so a change made
 * in one shows in the other.
 */
import { Button, MainHead, Notice, useWords } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { titleWords } from '../../browser/titles.i18n'
import { usePerson, useRun, useWorld } from '../../data/react'
import type { AccountClosing } from '../../data/records/workspace'
import { Work } from '../../shell/work'
import './abo.css'
import { accountWords } from './account.i18n'
import { CloseAccountOverlay } from './close-dialog'
import { DataPanel } from './data-panel'
import { DevicesPanel } from './devices-panel'
import { TuviPanel } from './tuvi-panel'
import { useWorkspaceExport } from './use-workspace-export'

/** The workspace as a whole: what Tuvi may spend, the devices, the export, and the end of the account. */
export default function Abo() {
  const t = useWords(accountWords)
  const titles = useWords(titleWords)
  const world = useWorld()
  // Held by the page and not by the dialog, so an export begun in the dialog can run on after the
  // dialog has closed.
  const exportWorkspace = useWorkspaceExport()
  const { closing, ownerId } = world.workspace
  // Governs what is offered on this page: others get no export button in the head and no way to
  // take the notice back.
  const isOwner = usePerson() === ownerId
  return (
    <Work>
      <MainHead
        title={titles('abo')}
        actions={
          isOwner && (
            <Button icon="download" onClick={exportWorkspace}>
              {t('exportAll')}
            </Button>
          )
        }
      />
      {/* The notice goes when it is taken back: the focus stays here. */}
      <div className="stack" data-decision="">
        {closing && <ClosingNotice closing={closing} isOwner={isOwner} />}
        <div className="cols wide-left">
          <div className="stack">
            <TuviPanel world={world} isOwner={isOwner} />
            <DevicesPanel world={world} />
          </div>
          <DataPanel workspace={world.workspace} isOwner={isOwner} onExport={exportWorkspace} />
        </div>
      </div>
      <CloseAccountOverlay onExport={exportWorkspace} />
    </Work>
  )
}

function ClosingNotice({ closing, isOwner }: { readonly closing: AccountClosing; readonly isOwner: boolean }) {
  const { t, format } = useTexts(accountWords)
  const run = useRun()
  // Nothing here hides the notice: it goes when the workspace no longer has a `closing`.
  const reopen = () => run(({ commands }) => commands.account.reopen(), { say: t('reopened'), undoable: false })
  return (
    <Notice
      s="stop"
      title={t('closedTitle', { date: format.date(closing.lastDay, 'numeric') })}
      actions={
        isOwner && (
          <Button sm onClick={reopen}>
            {t('closedUndo')}
          </Button>
        )
      }
    >
      <p>{t('closedText', { until: format.date(closing.readUntil, 'numeric') })}</p>
    </Notice>
  )
}
