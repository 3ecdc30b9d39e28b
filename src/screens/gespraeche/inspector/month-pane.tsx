/*
 * Fills the shared subject pane for a conversation about one month. The month's state is resolved
 * first and steers the sign, the done plate and the link to the round; open work is fetched
 * separately and becomes up to three plates. A last panel lists what the guest can see, built from
 * the handed-over months and the same state.
 */
import { Button, EffectList, Panel, Plate, Sign } from '@kavold/ui'
import { type Format, useTexts } from '../../../blocks/format'
import { isWithdrawn } from '../../../data/records/people'
import type { Receipt } from '../../../data/records/receipts'
import type { World } from '../../../data/records/world'
import { type MonthId, stampDate } from '../../../data/values/dates'
import { type HandedOverMonth, handedOverMonths } from '../../../data/views/months/close'
import { type MonthState, monthState } from '../../../data/views/months/months'
import { bankLineOfReceipt } from '../../../data/views/receipts/account'
import { monthWork } from '../../../data/views/threads/subjects'
import { type ConversationTranslator, conversationWords } from '../../../threads/conversation.i18n'
import { openMonthWord } from '../../../threads/thread-summary'
import { PinnedPlates } from './pinned-plates'
import type { PaneProps } from './readers'
import { SubjectPane } from './subject-pane'

/** The month that the tax adviser asks about: what is open, and what they see of it. */
export function MonthThreadPane({ thread, world, month }: PaneProps & { readonly month: MonthId }) {
  const { t, format } = useTexts(conversationWords)
  const state = monthState(world, month)
  // A month without a state shows no pane at all, so everything below may read the state freely.
  if (!state) return null
  const name = format.monthName(month)
  return (
    <SubjectPane
      world={world}
      thread={thread}
      title={t('docMonth')}
      sign={
        state.state === 'closed' ? (
          <Sign sm s="ok" word={t('signMonthClosed')} by={t('signMonthClosedBy', { month: name })} />
        ) : (
          <Sign sm s="wait" word={openMonthWord(state, t)} by={t('signMonthOpenBy', { month: name })} />
        )
      }
      platesLabel={t('platesMonth')}
      plates={
        <>
          <OpenItems world={world} month={month} />
          {state.openItems === 0 && (
            <Plate s="ok" title={t('plateMonthDone')} src={t('plateMonthDoneSrc')} state={t('plateMonthDoneState')} />
          )}
          <PinnedPlates world={world} thread={thread} />
        </>
      }
      seen={<SeenByGuest world={world} thread={thread} state={state} />}
      links={
        <>
          <Button sm to={`/monat?tab=${month}`}>
            {t('aMonth')}
          </Button>
          {state.openItems > 0 && (
            <Button sm kind="quiet" to="/runde">
              {t('aRound')}
            </Button>
          )}
        </>
      }
    />
  )
}

function OpenItems({ world, month }: { readonly world: World; readonly month: MonthId }) {
  const { t, format } = useTexts(conversationWords)
  const { lines, uncategorized, missing } = monthWork(world, month)
  // The title counts both kinds together and the source text splits them: 2 suggested and 1
  // unknown give a title with 3. The plate disappears at zero.
  const waiting = lines.suggested + lines.unknown
  // The receipt plates test the first element, which guards against an empty list and supplies the
  // link target. With four uncategorized receipts the title says 4 and all suppliers are listed,
  // but the link opens the first; the plate for missing ones describes just its first receipt.
  return (
    <>
      {waiting > 0 && (
        <Plate
          s="wait"
          title={t('plateBank', { n: t('nBankLines', { n: waiting }) })}
          src={t('plateBankSrc', { sug: lines.suggested, unk: lines.unknown })}
          state={t('plateBankState')}
          to="/zahlungen"
        />
      )}
      {uncategorized[0] && (
        <Plate
          s="wait"
          title={t('plateReceipts', { n: t('nReceipts', { n: uncategorized.length }) })}
          src={t('plateReceiptsSrc', { names: format.list(uncategorized.map((receipt) => receipt.supplier)) })}
          state={t('plateReceiptsState')}
          to={`/belege?id=${uncategorized[0].id}`}
        />
      )}
      {missing[0] && (
        <Plate
          s="stop"
          title={t('plateExpenses', { n: t('nExpenses', { n: missing.length }) })}
          src={<MissingReceipt world={world} receipt={missing[0]} />}
          state={t('plateExpensesState')}
          to={`/belege?id=${missing[0].id}`}
        />
      )}
    </>
  )
}

function MissingReceipt({ world, receipt }: { readonly world: World; readonly receipt: Receipt }) {
  const { t, format } = useTexts(conversationWords)
  const { supplier, bookedCents = 0 } = receipt
  // The bank line is preferred because it supplies both an amount and a date. Without one, the
  // text falls back to the booked amount, or 0 if none is set, and leaves the date out.
  const line = bankLineOfReceipt(world, receipt)
  // Money going out is negative on the account, so the sign is stripped for the sentence: -4550
  // cents is shown as 4550.
  return line
    ? t('plateExpensesSrc', {
        amount: format.money(Math.abs(line.amountCents)),
        supplier,
        date: format.date(line.date),
      })
    : t('plateExpensesSrcPlain', { supplier, amount: format.money(bookedCents) })
}

/** What the tax adviser reads of the firm, and what never. */
function SeenByGuest({ world, thread, state }: PaneProps & { readonly state: MonthState }) {
  const { t, format } = useTexts(conversationWords)
  // Members without a person, and ids the world doesn't know, become undefined here and are passed
  // over by the optional chaining. The first person with a guest entry is taken.
  const guest = thread.members
    .map((member) => ('person' in member ? world.people.get(member.person) : undefined))
    .find((person) => person?.guest)
  // A guest whose access is withdrawn gets no panel. If no guest is found, the panel still
  // appears, with no name passed to its title.
  if (guest && isWithdrawn(guest)) return null
  // The first entry of the handed-over months, which can be another month than the one discussed.
  // So the list may name one month's package and then the state of the current month.
  const [last] = handedOverMonths(world)
  const month = format.monthName(state.id)
  // Once this month is handed over, its state line is left out of the list; until then it tells
  // whether the month is closed or how far it has come.
  const isHandedOver = world.months.get(state.id)?.handedOver !== undefined
  return (
    <Panel title={t('seesTitle', { name: guest?.name })}>
      <EffectList
        items={[
          { icon: 'check', text: last ? packageText(last, t, format) : t('seesPackageNone') },
          ...(isHandedOver
            ? []
            : [
                {
                  icon: 'check' as const,
                  text:
                    state.state === 'closed'
                      ? t('seesClosed', { month })
                      : t('seesState', { month, stand: openMonthWord(state, t) }),
                },
              ]),
          { icon: 'lock', text: t('seesNever') },
        ]}
      />
    </Panel>
  )
}

function packageText({ id, handedOver }: HandedOverMonth, t: ConversationTranslator, format: Format): string {
  const month = format.monthName(id)
  // The last entry is taken as the opening to report; with none, at(-1) gives undefined and the
  // text says that the package is unread.
  const openedAt = handedOver.opened.at(-1)
  return openedAt
    ? t('seesPackage', { month, date: format.date(stampDate(openedAt)) })
    : t('seesPackageUnread', { month })
}
