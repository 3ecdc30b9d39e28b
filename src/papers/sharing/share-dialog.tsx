/*
 * Holds the dialog that sends papers by a link. The choices are the state: beginShare makes the
 * first ones, useEdits carries the changed ones, and shareDraft derives recipient, papers and
 * canSend from them at each render. The fields hand back new choices, and the mail preview just
 * reads the draft.
 */
import { ActionsAtHand, Button, Dialog, DialogHead, Overlay, useOverlay, usePayload, useWords } from '@kavold/ui'
import { DiscardEdits } from '../../blocks/discard-edits'
import { createKept } from '../../blocks/kept'
import { useEdits } from '../../blocks/use-edits'
import { useRun, useWorld } from '../../data/react'
import type { World } from '../../data/records/world'
import { folderWords } from '../folder.i18n'
import { PaperPicks } from './paper-picks'
import './share-dialog.css'
import { beginShare, otherAddress, type ShareChoices, type ShareOrigin, shareDraft, togglePaper } from './share-draft'
import { ShareMail } from './share-mail'
import { ShareTo } from './share-to'

declare module '@kavold/ui/core' {
  interface AppOverlays {
    /** With the request that is answered, or with the share whose papers go out `again`. */
    'ov-mappe-teilen': ShareOrigin | undefined
  }
}

/** What was chosen and typed for each beginning outlives the dialog, until it is sent or discarded. */
const keptChoices = createKept<ShareChoices | undefined>(undefined)

/** Sends papers of the folder by a link, after a look at the mail. */
export function ShareFolderOverlay({ onShared }: { readonly onShared: (id: string) => void }) {
  // Opened without a payload, the dialog gets an empty origin; beginShare then takes the first
  // open request, or else the first listed recipient.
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
  // The last argument tells the beginnings apart, so that what was typed for one request doesn't
  // turn up in another.
  const edits = useEdits(beginShare(world, origin), keptChoices, origin.shareId ?? origin.again)
  const { edited: choices, change } = edits
  const draft = shareDraft(world, origin, choices)
  const { recipient, request, again, papers, canSend } = draft

  const send = async () => {
    if (!recipient) return
    // The key serves the choice in the form and is no part of the addressee, so it is taken off
    // before the rest goes out.
    const { key: _, ...to } = recipient
    const { days, allowDownload } = choices
    // A request knows its tender already.
    const repeated = request ? undefined : again
    // The papers come from the draft and not from the choices, which may still hold one that has
    // expired. The tender's name and offer are spread in just when there is a value, so the
    // command gets no key that is undefined.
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
      { say: t('sharedSaid', { name: recipient.name }), takenBack: edits.restore },
    )
    // Without a share in return the dialog stays open with its choices. After a success they are
    // dropped, or the next opening from the same beginning would bring them back.
    if (!shared) return
    edits.drop()
    close()
    onShared(shared.id)
  }
  const lacksAddress = choices.recipientKey === otherAddress && !canSend
  // Missing papers are named first, because they make canSend false as well: with a good address
  // and no papers, lacksAddress is true too and would ask for an address that is there.
  const gap = papers.length === 0 ? 'nothingPicked' : lacksAddress ? 'needAddress' : undefined
  return (
    <Dialog wide>
      <DialogHead title={t('share')} sub={t('shareDialogSub')} />
      <div className="share-cols">
        <ShareTo world={world} origin={origin} choices={choices} draft={draft} onChange={change} />
        <PaperPicks world={world} draft={draft} onToggle={(id) => change(togglePaper(choices, id))} />
      </div>
      <ShareMail world={world} draft={draft} />
      <p className="small muted">{t('shareNote')}</p>
      <ActionsAtHand>
        <Button kind="primary" icon="send" count={papers.length} disabled={!canSend} onClick={send}>
          {t('sendShare')}
        </Button>
        {edits.isChanged ? (
          <DiscardEdits discard={edits.discard} restore={edits.restore} />
        ) : (
          <Button kind="quiet" onClick={close}>
            {t('back')}
          </Button>
        )}
        <span className="small muted" role="status">
          {gap && t(gap)}
        </span>
      </ActionsAtHand>
    </Dialog>
  )
}
