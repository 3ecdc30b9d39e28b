/*
 * Lists the recurring invoices with their rhythm, their next draft and its sum. The rows take
 * their figures from the views on the next draft, with the date of `world.now` as today. An empty
 * collection gets a line of text instead of rows, while the button below stays.
 */
import { Board, BoardHead, BoardRows, Button, Row, useToast, useWords } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { customerName } from '../../data/records/customers'
import type { RecurringInvoice } from '../../data/records/price-book'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { daysToNextDraft, nextDraftSums, recurringRhythm } from '../../data/views/invoices/recurring'
import { invoiceWords } from '../../invoices/invoice.i18n'

export function RecurringList({ world }: { readonly world: World }) {
  const t = useWords(invoiceWords)
  const toast = useToast()
  return (
    <>
      <Board rows>
        <BoardHead title={t('recTitle')} sub={t('recSub')} no={world.recurring.size} />
        {world.recurring.size === 0 ? (
          <p className="rilbo-pad muted">{t('recEmpty')}</p>
        ) : (
          <BoardRows>
            {[...world.recurring.values()].map((recurring) => (
              <RecurringRow key={recurring.id} recurring={recurring} world={world} />
            ))}
          </BoardRows>
        )}
      </Board>
      <div className="actions">
        <Button icon="plus" onClick={() => toast(t('recAddSaid'))}>
          {t('recAdd')}
        </Button>
      </div>
    </>
  )
}

/**
 * The keys are the results of `recurringRhythm`, so a new rhythm needs an entry here.
 */
const rhythmWords = { quarterly: 'recQuarterly', retainerOnFirst: 'recMonthlyFirst', monthly: 'recMonthly' } as const

function RecurringRow({ recurring, world }: { readonly recurring: RecurringInvoice; readonly world: World }) {
  const { t, format } = useTexts(invoiceWords)
  const { title, customerId, dayOfMonth, nextDraftOn, since } = recurring
  // Both sums belong to the next draft: net goes into the line on the rhythm, gross stands as the
  // row's value.
  const { netCents, grossCents } = nextDraftSums(world, recurring)
  const today = stampDate(world.now)
  // Undefined means that there is no countdown: the row has no waiting light and names the date of
  // the next draft. A number gives the light, the month and the days. The checks compare with
  // undefined, as a plain truth test would treat 0 days like no countdown.
  const days = daysToNextDraft(world, recurring)
  const facts = { day: dayOfMonth, net: format.money(netCents) }
  return (
    <Row
      s={days === undefined ? 'none' : 'wait'}
      title={`${format.text(title)}, ${customerName(world, customerId)}`}
      meta={t(rhythmWords[recurringRhythm(world, recurring)], facts)}
      state={
        days === undefined
          ? t('recNext', { date: format.dated(nextDraftOn, today) })
          : t('recSoon', { month: format.monthName(nextDraftOn), n: days })
      }
      val={
        <>
          {format.money(grossCents)}
          <small>{t('recSince', { date: format.dated(since, today) })}</small>
        </>
      }
    />
  )
}
