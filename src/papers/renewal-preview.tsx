import { Button, Dialog, DialogHead, Overlay, useOverlay, usePayload, useWords } from '@kavold/ui'
import { useRun, useWorld } from '../data/react'
import type { Paper, PaperRenewal } from '../data/records/papers'
import type { World } from '../data/records/world'
import { fillText } from '../data/values/text3'
import { MailPreview } from '../documents/mail-preview'
import { useDoc } from '../documents/sheet/use-doc'
import { folderWords } from './folder.i18n'
import { letterFields } from './renewal-letter'

declare module '@kavold/ui/core' {
  interface AppOverlays {
    'ov-antrag': { readonly paperId: string }
  }
}

/** The look at a renewal's application before it goes out. */
export function RenewalOverlay() {
  const payload = usePayload('ov-antrag')
  const world = useWorld()
  const paper = world.papers.get(payload?.paperId ?? '')
  return (
    <Overlay id="ov-antrag">
      {paper?.renewal && <RenewalDialog world={world} paper={paper} renewal={paper.renewal} />}
    </Overlay>
  )
}

interface RenewalDialogProps {
  readonly world: World
  readonly paper: Paper
  readonly renewal: PaperRenewal
}

function RenewalDialog({ world, paper, renewal: { to, letter } }: RenewalDialogProps) {
  const t = useWords(folderWords)
  const doc = useDoc(world)
  const { close } = useOverlay()
  const run = useRun()
  const { name: firm, firm: address } = world.workspace
  const send = async () => {
    const sent = await run(({ commands }) => commands.papers.sendRenewal(paper.id), { say: t('renewSaid', { to }) })
    if (sent) close()
  }
  return (
    <Dialog wide>
      <DialogHead title={t('renewTitle', { to })} sub={t('renewSub', { to })} />
      <MailPreview
        envelope={[t('mailTo', { address: to }), t('mailFrom', { firm, address: address.email })]}
        doc={doc}
        subject={doc.t('mailRenewalSubject', { title: doc.format.text(paper.title) })}
      >
        {fillText(doc.format.text(letter), letterFields(world, paper, doc))}
      </MailPreview>
      <div className="actions">
        <Button kind="primary" icon="send" data-autofocus="" onClick={send}>
          {t('renewSend')}
        </Button>
        <Button kind="quiet" onClick={close}>
          {t('back')}
        </Button>
      </div>
    </Dialog>
  )
}
