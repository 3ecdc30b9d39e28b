/*
 * Shows the reminder for one invoice in the current dunning run, with the names and figures in its
 * text set apart. useLetter finds the letter and its context; ReminderLetterPane and
 * ReminderLetter each call it and render nothing without a result. ReminderLetter fills the
 * template in the document language and opens the overlay for preview and sending. A sent letter
 * can be printed here, and a waiting one can be put off.
 */
import { Button, ReminderDraft, useOverlay, useWords } from '@kavold/ui'
import { fillFigures } from '../../blocks/figures'
import { useTexts } from '../../blocks/format'
import { useRun } from '../../data/react'
import { mailRecipient } from '../../data/records/customers'
import type { Invoice } from '../../data/records/invoices'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import type { DunningLetter } from '../../data/views/invoices/dunning'
import { callFirstUntil, daysSinceReminder, letterInRun, letterStand } from '../../data/views/invoices/dunning-letters'
import { mailToWords } from '../../documents/mail-to.i18n'
import { useDoc } from '../../documents/sheet/use-doc'
import { invoiceWords } from '../invoice.i18n'
import { stepWord } from '../invoice-state'
import { PaidAhead } from '../paid-ahead'
import { PrintReminder } from './reminder-sheet'
import { type ReminderLetterContext, reminderLetterContext, reminderTemplate } from './reminder-text'

interface ReminderLetterProps {
  readonly invoice: Invoice
  readonly world: World
}

/** The letter to the invoice in the current dunning run, with what it takes from the invoice. */
function useLetter({ invoice, world }: ReminderLetterProps) {
  const doc = useDoc(world)
  const letter = letterInRun(world, invoice.id)
  // Either a missing letter or a missing context ends in a falsy result, so callers check once and
  // then have all three values.
  const context = letter && reminderLetterContext(world, doc, letter.invoice, letter.reminder)
  return context && { doc, letter, context }
}

export function ReminderLetterPane({ invoice, world }: ReminderLetterProps) {
  const t = useWords(invoiceWords)
  const mailT = useWords(mailToWords)
  // Needed here only for the heading and the line below it. ReminderLetter looks the letter up for
  // itself, so it can also stand on a screen without this pane.
  const found = useLetter({ invoice, world })
  if (!found) return null
  const { step } = found.letter.reminder
  const { customer } = found.context
  const { name, email } = mailRecipient(world.customers, invoice, found.letter.reminder.sentAt)
  return (
    <>
      <h2>{t('letterTitle', { step: stepWord(t, step), customer: customer.name })}</h2>
      <p className="sub">
        {email ? t(step === 'second' ? 'letterSubLetter' : 'letterSub', { name }) : mailT('passOn', { name })}
      </p>
      <ReminderLetter invoice={invoice} world={world} />
    </>
  )
}

/** A screen that shows the letter also has the `DunningOverlay`, which previews and sends it. */
export function ReminderLetter({ invoice, world }: ReminderLetterProps) {
  const t = useWords(invoiceWords)
  const { open } = useOverlay()
  const found = useLetter({ invoice, world })
  if (!found) return null
  const { doc, letter, context } = found
  const { reminder } = letter
  // A sent letter loses the PaidAhead notice, which matters only beforehand, and gains the print
  // button.
  const isSent = reminder.state === 'sent'
  return (
    <>
      {!isSent && <PaidAhead invoice={invoice} world={world} />}
      <ReminderDraft
        label={t(isSent ? 'letterSentChip' : 'letterChip')}
        sent={isSent}
        template={t('letterTemplate', { template: t(`template_${reminder.step}`) })}
        foot={<LetterFoot letter={letter} world={world} />}
      >
        <p lang={doc.lang}>
          {fillFigures(
            withGreeting(reminderTemplate(doc, context, reminder), context),
            { ...context.fields, name: context.name },
            { owner: context.owner },
          )}
        </p>
      </ReminderDraft>
      <div className="actions">
        <Button sm onClick={() => open('ov-mahn', { invoiceId: invoice.id })}>
          {t('openPreview')}
        </Button>
        {isSent && <PrintReminder invoice={invoice} reminder={reminder} context={context} world={world} />}
        {letterStand(reminder, stampDate(world.now)) === 'waiting' && <CallFirst letter={letter} world={world} />}
      </div>
    </>
  )
}

/** The name in the greeting is set apart too, as all that comes from the invoice. */
function withGreeting(template: string, { greeting, name }: ReminderLetterContext) {
  // With the greeting "Hello Al," and the name "Al", at is 6 and the opening becomes "Hello
  // {name},", which fillFigures then fills like the other figures. An empty name is ruled out
  // first, because lastIndexOf would find it at the end of the greeting and a stray placeholder
  // would be added there.
  const at = name === '' ? -1 : greeting.lastIndexOf(name)
  const opening = at < 0 ? greeting : `${greeting.slice(0, at)}{name}${greeting.slice(at + name.length)}`
  // The replacement is a function because a plain string would have sequences such as $&
  // interpreted. This has to happen before fillFigures, so that the {name} inside the greeting is
  // filled as well.
  return template.replace('{greeting}', () => opening)
}

interface LetterProps {
  readonly letter: DunningLetter
  readonly world: World
}

function LetterFoot({ letter: { invoice, reminder }, world }: LetterProps) {
  const t = useWords(invoiceWords)
  if (reminder.step === 'second') return t('footSecond')
  const n = daysSinceReminder(world, invoice)
  // The days since the last reminder are named only for the first step and only when they are
  // known. The test against undefined lets 0 days through as a known number.
  if (reminder.step === 'reminder' || n === undefined) return t('footReminder')
  return t('footFirst', { days: t('daysWord', { n }) })
}

/** Puts the letter off, so that a call can come before it. */
function CallFirst({ letter: { invoice, reminder }, world }: LetterProps) {
  const { t, format } = useTexts(invoiceWords)
  const run = useRun()
  // Worked out once, so that the command and the message name the same day.
  const until = callFirstUntil(world, reminder)
  const postpone = () =>
    run(({ commands }) => commands.invoices.postponeReminder(invoice.id, until), {
      say: t('postponed', { date: format.date(until) }),
    })
  return (
    <Button sm kind="quiet" onClick={postpone}>
      {t('callFirst')}
    </Button>
  )
}
