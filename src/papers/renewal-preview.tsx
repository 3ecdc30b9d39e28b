/*
 * Shows a renewal's application as it will go out, and sends it. The recipient decides the way:
 * with an email address it is a mail, otherwise a letter to print and hand over. One filled text
 * serves both the mail preview and the printed sheet, so they cannot differ. The dialog closes
 * once the send command has gone through.
 */
import { ActionsAtHand, Button, Dialog, DialogHead, Overlay, useOverlay, usePayload, useWords } from '@kavold/ui'
import { useRun, useWorld } from '../data/react'
import { lookOn } from '../data/records/history'
import type { Paper, PaperRenewal } from '../data/records/papers'
import type { World } from '../data/records/world'
import { stampDate } from '../data/values/dates'
import { isEmailAddress } from '../data/values/email'
import { fillText } from '../data/values/text3'
import { MailPreview } from '../documents/mail-preview'
import { MailTo } from '../documents/mail-to'
import { PrintSheet } from '../documents/print-sheet'
import { SendButton } from '../documents/send-button'
import { LetterSheet } from '../documents/sheet/letter-sheet'
import { AddressWindow } from '../documents/sheet/sheet-parts'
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
  // Looked up in the current world on each render, so the dialog follows changes to the paper. If
  // no paper is found, or it has no renewal, the overlay stays empty.
  const paper = world.papers.get(payload?.paperId)
  return (
    <Overlay id="ov-antrag">
      {paper?.renewal && <RenewalDialog world={world} paper={paper} renewal={paper.renewal} />}
    </Overlay>
  )
}

/**
 * The renewal comes apart from the paper, where it is optional. The overlay has checked it, so the
 * dialog need not.
 */
interface RenewalDialogProps {
  readonly world: World
  readonly paper: Paper
  readonly renewal: PaperRenewal
}

function RenewalDialog({ world, paper, renewal: { to, letter } }: RenewalDialogProps) {
  const t = useWords(folderWords)
  const today = stampDate(world.now)
  // Subject, letter and dates take the document's language from here, while titles and buttons use
  // that of the screen.
  const doc = useDoc(world)
  const { close } = useOverlay()
  const run = useRun()
  // Mind the renaming: the workspace's name becomes `firm`, and its `firm` record becomes
  // `address`, which gives the sender's email.
  const { name: firm, firm: address } = world.workspace
  // `to` is one field for either an address or a plain name. An empty `email` stands for the
  // second case and switches the wording, the send button and the print sheet.
  const email = isEmailAddress(to) ? to : ''
  const subject = doc.t('mailRenewalSubject', { title: doc.format.text(paper.title) })
  // Fills the letter as plain text. The application pane shows the same fields as locked figures
  // instead.
  const text = fillText(doc.format.text(letter), letterFields(world, paper, doc))
  // The command gets the paper's id alone. The message is chosen here by the same test on `email`,
  // so it says handed over when there was no address.
  const send = async () => {
    const sent = await run(({ commands }) => commands.papers.sendRenewal(paper.id), {
      say: t(email ? 'renewSaid' : 'renewHandedOver', { to }),
    })
    // If the command is refused the dialog stays open with the letter in view.
    if (sent) close()
  }
  return (
    <Dialog wide>
      <DialogHead title={t('renewTitle', { to })} sub={t(email ? 'renewSub' : 'renewSubLetter', { to })} />
      <MailPreview
        envelope={[
          <MailTo key="to" recipient={{ name: to, email }} />,
          t('mailFrom', { firm, address: address.email }),
        ]}
        doc={doc}
        subject={subject}
      >
        {text}
      </MailPreview>
      <ActionsAtHand>
        <SendButton label={t('renewSend')} byHand={email === ''} data-autofocus="" onClick={send} />
        {!email && (
          <PrintSheet label={t('renewPrint')}>
            <LetterSheet
              world={world}
              doc={doc}
              look={lookOn(world.workspace, today)}
              address={<AddressWindow world={world} lines={[to]} />}
              meta={[[doc.t('date'), doc.format.date(today, 'numeric')]]}
              subject={subject}
            >
              {text}
            </LetterSheet>
          </PrintSheet>
        )}
        <Button kind="quiet" onClick={close}>
          {t('back')}
        </Button>
      </ActionsAtHand>
    </Dialog>
  )
}
