/*
 * Shows the letters of the current dunning run in a dialog, each as a mail preview, and sends
 * them. DunningDialog reads the world and passes it down, LetterMail builds the text of one
 * letter, and SendLetter and SendAll both use the sendReminders command, with one id or with those
 * of all mailable letters. The mail itself speaks the document language from useDoc, while the
 * controls around it speak the language of the interface.
 */
import {
  ActionsAtHand,
  Button,
  Dialog,
  DialogHead,
  Overlay,
  useLanguage,
  useOverlay,
  usePayload,
  useWords,
} from '@kavold/ui'
import { Fragment } from 'react'
import { useTexts } from '../../blocks/format'
import { useRun, useWorld } from '../../data/react'
import { mailRecipient } from '../../data/records/customers'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { currentDunningRun, type DunningLetter } from '../../data/views/invoices/dunning'
import { letterStand, mailableLetters } from '../../data/views/invoices/dunning-letters'
import { MailPreview } from '../../documents/mail-preview'
import { MailTo } from '../../documents/mail-to'
import { mailToWords } from '../../documents/mail-to.i18n'
import { useDoc } from '../../documents/sheet/use-doc'
import { invoiceWords } from '../invoice.i18n'
import { stepWord } from '../invoice-state'
import { PaidAhead } from '../paid-ahead'
import { PrintReminder } from './reminder-sheet'
import { type ReminderLetterContext, reminderBodyText, reminderLetterContext, reminderSubject } from './reminder-text'
import './dunning-overlay.css'

/**
 * Adds the overlay's id and payload to the library's own interface, so that calls such as
 * open('ov-mahn', { invoiceId }) are type-checked.
 */
declare module '@kavold/ui/core' {
  interface AppOverlays {
    /** With the invoice whose letter it opens at, if it is one. */
    'ov-mahn': { readonly invoiceId: string } | undefined
  }
}

/** The letters of the current dunning run as they will arrive, to send one by one or together: `ov-mahn`. */
export function DunningOverlay() {
  return (
    <Overlay id="ov-mahn">
      <DunningDialog />
    </Overlay>
  )
}

function DunningDialog() {
  const { t, format } = useTexts(invoiceWords)
  const { close } = useOverlay()
  const world = useWorld()
  // Stays undefined when the dialog is opened without an invoice, and then no letter counts as
  // chosen.
  const chosen = usePayload('ov-mahn')?.invoiceId
  // Without a current run the dialog still works: the title takes today's date, and the empty list
  // brings up the line that there is nothing to send.
  const { date, letters } = currentDunningRun(world) ?? { date: stampDate(world.now), letters: [] }
  return (
    <Dialog wide>
      <DialogHead title={t('mahnTitle', { date: format.date(date) })} sub={t('mahnSub', { n: letters.length })} />
      {letters.length === 0 && <p className="muted">{t('mahnNone')}</p>}
      {letters.map((letter) => (
        <Fragment key={letter.invoice.id}>
          {letter.reminder.state === 'prepared' && <PaidAhead invoice={letter.invoice} world={world} />}
          <LetterMail letter={letter} world={world} isChosen={letter.invoice.id === chosen} />
        </Fragment>
      ))}
      <p className="small muted">{t('mahnNote')}</p>
      <ActionsAtHand>
        <SendAll world={world} />
        <Button kind="quiet" onClick={close}>
          {t('mahnBack')}
        </Button>
      </ActionsAtHand>
    </Dialog>
  )
}

function SendAll({ world }: { readonly world: World }) {
  const t = useWords(invoiceWords)
  const { close } = useOverlay()
  const run = useRun()
  // Only the mailable letters are taken, so n can be smaller than the number of letters in the
  // dialog's heading.
  const ids = mailableLetters(world).map(({ invoice }) => invoice.id)
  const n = ids.length
  // This return has to stay below the hooks, which must run in the same order on each render.
  if (n === 0) return null
  const sendAll = async () => {
    const sent = await run(({ commands }) => commands.invoices.sendReminders(ids), {
      say: t('mahnSentAll', { n }),
    })
    // The dialog closes only on a result. On null it stays open with its letters, so that sending
    // can be tried again.
    if (sent !== null) close()
  }
  return (
    <Button kind="primary" icon="send" onClick={sendAll}>
      {t('mahnSendAll', { n })}
    </Button>
  )
}

interface LetterProps {
  readonly letter: DunningLetter
  readonly world: World
}

/** A letter whose customer is gone has nobody to go to. */
function LetterMail({ letter, world, isChosen }: LetterProps & { readonly isChosen: boolean }) {
  const t = useWords(invoiceWords)
  const language = useLanguage()
  const doc = useDoc(world)
  const { invoice, reminder } = letter
  const context = reminderLetterContext(world, doc, invoice, reminder)
  if (!context) return null
  // The second step is announced as mail and paper letter together. Without an e-mail address its
  // envelope falls back to MailTo, as in the other steps.
  const isPosted = reminder.step === 'second'
  // SendLetter asks with the same arguments, so the envelope and the button agree on whether there
  // is an address.
  const to = mailRecipient(world.customers, invoice, reminder.sentAt)
  return (
    <MailPreview
      opensHere={isChosen}
      envelope={[
        isPosted && to.email ? (
          t('mahnAlsoLetter', { address: to.email })
        ) : (
          <MailTo key="to" recipient={to} customerId={invoice.customerId} />
        ),
        t('mahnLevel', { step: stepWord(t, reminder.step) }),
      ]}
      doc={doc}
      subject={reminderSubject(doc, invoice, reminder)}
      foot={
        <span className="letter-foot" lang={language}>
          <span>{t(isPosted ? 'mahnAttachLetter' : 'mahnAttach', { number: invoice.number })}</span>
          <SendLetter letter={letter} world={world} context={context} />
        </span>
      }
    >
      {reminderBodyText(doc, context, reminder)}
    </MailPreview>
  )
}

function SendLetter({ letter, world, context }: LetterProps & { readonly context: ReminderLetterContext }) {
  const { t, format } = useTexts(invoiceWords)
  const mailT = useWords(mailToWords)
  const run = useRun()
  const { invoice, reminder } = letter
  // The day comes from world.now, the clock that the rest of the dialog uses too. Sent and
  // postponed letters return early, so what follows deals only with letters that can go out now.
  const stand = letterStand(reminder, stampDate(world.now))
  const { name: to, email } = mailRecipient(world.customers, invoice, reminder.sentAt)
  // Built once for two places: a sent letter can be printed in either case, an unsent one only if
  // it has no e-mail address and must be handed over on paper.
  const print = <PrintReminder invoice={invoice} reminder={reminder} context={context} world={world} />
  if (stand === 'sent')
    return (
      <>
        <span className="muted">{email ? t('mahnSent') : t('mahnHanded')}</span>
        {print}
      </>
    )
  if (stand === 'postponed') {
    // The check keeps a missing date away from the formatter.
    const date = reminder.postponedUntil && format.date(reminder.postponedUntil)
    return <span className="muted">{t('runStatePostponed', { date })}</span>
  }
  const step = stepWord(t, reminder.step)
  const sent = reminder.step === 'second' ? 'mahnSentLetter' : 'mahnSentOne'
  // A letter without an address runs the same command. Only the words differ: the button marks it
  // as handed over, and the message says so instead of naming a recipient.
  const send = () =>
    run(({ commands }) => commands.invoices.sendReminders([invoice.id]), {
      say: email ? t(sent, { step, to }) : t('mahnHandedOver', { step }),
    })
  return (
    <>
      {!email && print}
      <Button sm onClick={send}>
        {email ? t('mahnSend', { step }) : mailT('markHandedOver')}
      </Button>
    </>
  )
}
