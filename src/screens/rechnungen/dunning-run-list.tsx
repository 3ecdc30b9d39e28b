/*
 * Lists the letters of the current dunning run, one row for each, with its state, its sum and the
 * steps behind it. Light and state text both follow from `letterStand`, judged by the date of
 * `world.now` and not by the system clock. A press on the read button is reported to the parent,
 * which passes back the id of the open one.
 */
import { Board, BoardHead, BoardRows, Button, Row, StepTrail } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { customerName, mailRecipient } from '../../data/records/customers'
import { isSettled } from '../../data/records/invoices'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { currentDunningRun, type DunningLetter, dueReminders } from '../../data/views/invoices/dunning'
import { dueInLetter, dunningProgress, letterStand } from '../../data/views/invoices/dunning-letters'
import { daysOverdue } from '../../data/views/invoices/invoices'
import { invoiceWords } from '../../invoices/invoice.i18n'
import { dunningPathSteps, stepWord } from '../../invoices/invoice-state'

export interface DunningRunListProps {
  readonly world: World
  /** The invoice whose letter is open beside the list. */
  readonly letterId: string
  /**
   * Gets the id of the invoice, as a letter is identified by its invoice throughout: as row key,
   * as `letterId` and here.
   */
  readonly onRead: (invoiceId: string) => void
}

/** The letters of the current run, each with the path that led to it. */
export function DunningRunList({ world, letterId, onRead }: DunningRunListProps) {
  const { t, format } = useTexts(invoiceWords)
  // There may be no run. Then the list is empty, the title falls back to today's date, and the
  // subtitle stays off because `preparedAt` is undefined.
  const run = currentDunningRun(world)
  // Sent and postponed letters can be among these. The number in the head comes from
  // `dueReminders` and not from the length of this array.
  const letters = run?.letters ?? []
  const { preparedAt, isBegun = false } = run ? dunningProgress(run) : {}
  return (
    <Board rows>
      <BoardHead
        title={t('runTitle', { date: format.date(run?.date ?? stampDate(world.now)) })}
        sub={preparedAt && t(isBegun ? 'runSubSent' : 'runSub', { time: format.time(preparedAt) })}
        no={dueReminders(world).length}
      />
      {letters.length === 0 ? (
        <p className="rilbo-pad muted">{t('runNone')}</p>
      ) : (
        <BoardRows>
          {letters.map((letter) => (
            <LetterRow
              key={letter.invoice.id}
              letter={letter}
              world={world}
              isOpen={letter.invoice.id === letterId}
              onRead={onRead}
            />
          ))}
        </BoardRows>
      )}
    </Board>
  )
}

/**
 * The keys are the results of `letterStand`. A new one needs an entry here and a case in
 * `useLetterState`.
 */
const letterLights = { waiting: 'sug', postponed: 'none', sent: 'ok' } as const
/**
 * The keys are the reminder steps, which also pick the text for waiting letters below.
 */
const readWords = { reminder: 'readReminder', first: 'readFirst', second: 'readSecond' } as const

interface LetterRowProps extends Pick<DunningRunListProps, 'world' | 'onRead'> {
  readonly letter: DunningLetter
  readonly isOpen: boolean
}

function LetterRow({ letter, world, isOpen, onRead }: LetterRowProps) {
  const { t, format } = useTexts(invoiceWords)
  const { invoice, reminder } = letter
  // A settled invoice keeps its row, but its meta line drops the due date and the days overdue.
  // `paid` then tells the two endings apart: with it the row reads as paid on that day, without it
  // as cancelled.
  const { id, number, dueOn, paid } = invoice
  const today = stampDate(world.now)
  const customer = customerName(world, invoice.customerId)
  return (
    <Row
      className={isOpen ? 'is-on' : undefined}
      s={letterLights[letterStand(reminder, today)]}
      title={t('runRowTitle', { step: stepWord(t, reminder.step), customer })}
      meta={
        isSettled(invoice)
          ? t(paid ? 'runRowPaid' : 'runRowCancelled', { number, date: paid && format.date(paid.on) })
          : t('runRowMeta', {
              number,
              due: dueOn && format.date(dueOn),
              days: t('daysWord', { n: daysOverdue(invoice, today) }),
            })
      }
      state={useLetterState(letter, world)}
      val={format.money(dueInLetter(world, invoice, reminder))}
      actions={
        <>
          <Button sm aria-current={isOpen} onClick={() => onRead(id)}>
            {t(readWords[reminder.step])}
          </Button>
          <StepTrail label={t('pathLabel', { customer })} steps={dunningPathSteps(world, invoice, t, format)} />
        </>
      }
    />
  )
}

/**
 * Reads texts through a hook, so the row must call it on every render, whatever the letter's
 * state. The switch returns in each case and has no default, which lets strict type checks point
 * out a stand that isn't handled.
 */
function useLetterState({ invoice, reminder }: DunningLetter, world: World): string {
  const { t, format } = useTexts(invoiceWords)
  // Passes a missing date on as undefined, so `format.date` is only called with a real one.
  const day = (date: string | undefined) => date && format.date(date)
  switch (letterStand(reminder, stampDate(world.now))) {
    case 'sent': {
      // The recipient's email decides the wording: with one the text names recipient and date,
      // without one the letter counts as handed over and only the date is told.
      const { name: to, email } = mailRecipient(world.customers, invoice, reminder.sentAt)
      const date = day(reminder.sentAt && stampDate(reminder.sentAt))
      return email ? t('runSentState', { date, to }) : t('runHandedOver', { date })
    }
    case 'postponed':
      return t('runStatePostponed', { date: day(reminder.postponedUntil) })
    case 'waiting':
      // All three texts are built and the step picks one. Only the text for 'first' is given a
      // date to pay by.
      return {
        reminder: t('runStateReminder'),
        first: t('runStateFirst', { payBy: day(reminder.payBy) }),
        second: t('runStateSecond'),
      }[reminder.step]
  }
}
