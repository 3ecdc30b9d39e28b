import { ActionsAtHand, Button, Dialog, DialogHead, Overlay, useOverlay, usePayload, useWords } from '@kavold/ui'
import { useState } from 'react'
import { useRun, useWorld } from '../../data/react'
import type { World } from '../../data/records/world'
import { folderWords } from '../folder.i18n'
import { PaperPicks } from './paper-picks'
import './share-dialog.css'
import { beginShare, otherAddress, type ShareOrigin, shareDraft, togglePaper } from './share-draft'
import { ShareMail } from './share-mail'
import { ShareTo } from './share-to'

declare module '@kavold/ui/core' {
  interface AppOverlays {
    /** With the request that is answered, or with the share whose papers go out `again`. */
    'ov-mappe-teilen': ShareOrigin | undefined
  }
}

/** Sends papers of the folder by a link, after a look at the mail. */
export function ShareFolderOverlay({ onShared }: { readonly onShared: (id: string) => void }) {
  const origin = usePayload('ov-mappe-teilen') ?? {}
  const world = useWorld()
  return (
    <Overlay id="ov-mappe-teilen">
      <ShareDialog world={world} origin={origin} onShared={onShared} />
    </Overlay>
  )
}

interface ShareDialogProps {
  readonly world: World
  readonly origin: ShareOrigin
  readonly onShared: (id: string) => void
}

function ShareDialog({ world, origin, onShared }: ShareDialogProps) {
  const t = useWords(folderWords)
  const { close } = useOverlay()
  const run = useRun()
  const [choices, setChoices] = useState(() => beginShare(world, origin))
  const draft = shareDraft(world, origin, choices)
  const { recipient, request, again, papers, canSend } = draft

  const send = async () => {
    if (!recipient) return
    const { key: _, ...to } = recipient
    const { days, allowDownload } = choices
    // A request knows its tender already.
    const repeated = request ? undefined : again
    const shared = await run(
      ({ commands }) =>
        commands.papers.share({
          to,
          papers,
          days,
          allowDownload,
          ...(repeated?.about && { about: repeated.about }),
          ...(repeated?.offerId && { offerId: repeated.offerId }),
        }),
      { say: t('sharedSaid', { name: recipient.name }) },
    )
    if (!shared) return
    close()
    onShared(shared.id)
  }
  const lacksAddress = choices.recipientKey === otherAddress && !canSend
  const gap = papers.length === 0 ? 'nothingPicked' : lacksAddress ? 'needAddress' : undefined
  return (
    <Dialog wide>
      <DialogHead title={t('share')} sub={t('shareDialogSub')} />
      <div className="share-cols">
        <ShareTo world={world} origin={origin} choices={choices} draft={draft} onChange={setChoices} />
        <PaperPicks world={world} draft={draft} onToggle={(id) => setChoices(togglePaper(choices, id))} />
      </div>
      <ShareMail world={world} draft={draft} />
      <p className="small muted">{t('shareNote')}</p>
      <ActionsAtHand>
        <Button kind="primary" icon="send" count={papers.length} disabled={!canSend} onClick={send}>
          {t('sendShare')}
        </Button>
        <Button kind="quiet" onClick={close}>
          {t('back')}
        </Button>
        <span className="small muted" role="status">
          {gap && t(gap)}
        </span>
      </ActionsAtHand>
    </Dialog>
  )
}
