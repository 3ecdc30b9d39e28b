/*
 * Shows the customers as a ledger, with a search field above it and a legend of the lights below.
 * The board keeps the query as its own state and works out the rest from the world when it
 * renders, while the selection belongs to the caller. The facts that match the query go through
 * LongLedger to a CustomerRow, which turns counts, amounts and missing values into the text of its
 * cells.
 */
import {
  Board,
  BoardHead,
  fillWithNodes,
  Icon,
  LedgerCell,
  LedgerRow,
  LedgerSum,
  Legend,
  LongLedger,
  useWords,
} from '@kavold/ui'
import { memo, useState } from 'react'
import { useTexts } from '../../blocks/format'
import { mainContactText, objectText } from '../../customers/customer-texts'
import { customersWords } from '../../customers/customers.i18n'
import type { World } from '../../data/records/world'
import {
  type CustomerFacts,
  customerLights,
  customersInLedgerOrder,
  earliestTrendYear,
  findCustomers,
  leadingOffers,
  owesInTime,
} from '../../data/views/customers/ledger'
import { openReceivablesCents } from '../../data/views/invoices/invoices'
import { invoiceCellText } from './invoice-cell-text'

interface CustomersBoardProps {
  readonly world: World
  readonly selectedId: string
  readonly onSelect: (id: string) => void
}

/** Every customer, in the order of what is open. */
export function CustomersBoard({ world, selectedId, onSelect }: CustomersBoardProps) {
  const t = useWords(customersWords)
  const [query, setQuery] = useState('')
  // The full list feeds the count in the head, the legend and the choice between the two empty
  // texts. The count therefore stands still during a search, and an empty table tells apart having
  // no customers from finding none.
  const customers = customersInLedgerOrder(world)
  // The field keeps the query as typed, so a space before the next word survives; trimming is done
  // just for the search and the text for no results.
  const found = findCustomers(world, query.trim())
  const year = earliestTrendYear(world)
  // One customer who owes in time, found by the search or not, is enough to change the legend's
  // word for none. Otherwise false is spread, which adds nothing. The override has to come second
  // to win over legendWords.
  const words = { ...legendWords, ...(customers.some(owesInTime) && { none: 'lightInTime' as const }) }
  return (
    <>
      <Board>
        <BoardHead
          title={t('boardTitle')}
          sub={year === null ? t('boardSubNoYear') : t('boardSub', { year })}
          no={customers.length}
        />
        <CustomerSearch world={world} query={query} onType={setQuery} />
        <LongLedger
          label={t('tableLabel')}
          columns={[
            t('colCustomer'),
            { end: t('colOffers') },
            { end: t('colInvoices') },
            { end: t('colPays') },
            { end: t('colRevenue', { year: world.now.slice(0, 4) }) },
          ]}
          empty={found.length === 0 && (customers.length === 0 ? t('empty') : t('noResults', { query: query.trim() }))}
          items={found.map((facts) => ({ id: facts.customer.id, facts }))}
          chosen={selectedId}
        >
          {({ id, facts }) => <CustomerRow facts={facts} selected={id === selectedId} onSelect={onSelect} />}
        </LongLedger>
      </Board>
      <Legend label={t('legendLabel')} items={customerLights.map((s) => ({ s, word: t(words[s]) }))} />
    </>
  )
}

/**
 * A row's light takes its word from here and the legend from the map below, so a new light needs
 * an entry in both.
 */
const lightWords = { stop: 'lightStop', sug: 'lightSug', wait: 'lightWait', none: 'lightNone' } as const
const legendWords = { stop: 'legendStop', sug: 'legendSug', wait: 'legendWait', none: 'legendNone' } as const

interface CustomerSearchProps {
  readonly world: World
  readonly query: string
  readonly onType: (query: string) => void
}

/**
 * The sum at the end is computed from the whole world and not from the customers found, so typing
 * doesn't change it. fillWithNodes sets the bold element into the translated sentence, which
 * leaves its place there to each language.
 */
function CustomerSearch({ world, query, onType }: CustomerSearchProps) {
  const { t, format } = useTexts(customersWords)
  return (
    <div className="rilbo-tools find">
      <Icon name="search" size="s" />
      <input
        type="search"
        autoComplete="off"
        aria-label={t('searchLabel')}
        placeholder={t('searchPlaceholder')}
        value={query}
        onChange={({ target }) => onType(target.value)}
      />
      <span className="muted">
        {fillWithNodes(t('openAt'), { sum: <b className="eur">{format.money(openReceivablesCents(world))}</b> })}
      </span>
    </div>
  )
}

interface CustomerRowProps {
  readonly facts: CustomerFacts
  readonly selected: boolean
  readonly onSelect: (id: string) => void
}

const offerWords = {
  confirmed: 'wordConfirmed',
  opened: 'wordOpened',
  sent: 'wordSent',
  draft: 'wordDraft',
  inWork: 'wordInWork',
  expired: 'wordExpired',
  declined: 'wordDeclined',
} as const

/**
 * Thanks to memo a row is drawn again for its props only if facts, selected or onSelect is a new
 * value. This pays off as long as the callers hand in the same facts objects and the same function
 * from render to render.
 */
const CustomerRow = memo(function CustomerRow({ facts, selected, onSelect }: CustomerRowProps) {
  const { t, format } = useTexts(customersWords)
  const { customer, light, invoices, offers, agreedDays } = facts
  // Null in paymentDays or revenueNetCents means that there is no figure, and it is tested apart
  // from 0: zero days or zero revenue is still shown as a number.
  const { paymentDays, revenueNetCents, kind, payer } = customer
  // Names the payer of a trust. It is joined to the texts before it without a separator, so the
  // words have to bring their own.
  const paidBy = kind === 'trust' && payer ? t('paysFor', { payer: payer.name }) : ''
  const { named, grossCents } = leadingOffers(offers)
  // Open invoices go before drafts: with one open and two drafts the cell shows the outstanding
  // amount, not the sum of the drafts. With neither, the sum isn't shown.
  const cents = invoices.open > 0 ? invoices.outstandingCents : invoices.draftCents
  return (
    <LedgerRow
      s={light}
      word={t(owesInTime(facts) ? 'lightInTime' : lightWords[light])}
      name={customer.name}
      about={`${mainContactText(customer, format)}${objectText(customer, t)}${paidBy}`}
      selected={selected}
      onSelect={() => onSelect(customer.id)}
    >
      <LedgerCell as="fact" end label={t('colOffers')} small={named.length > 0 && format.money(grossCents)}>
        {offers.length === 0
          ? t('offersNone')
          : named.map(({ word, count: n }) => `${n} ${t(offerWords[word], { n })}`).join(', ')}
      </LedgerCell>
      <LedgerCell as="state" end label={t('colInvoices')}>
        {invoiceCellText(invoices, t, format)}
        {(invoices.open > 0 || invoices.drafts > 0) && <LedgerSum>{format.money(cents)}</LedgerSum>}
      </LedgerCell>
      <LedgerCell as="rest" num small={paymentDays === null ? t('paysNoPayment') : t('paysTarget', { n: agreedDays })}>
        {paymentDays === null ? t('paysUnknown') : t('paysDays', { n: paymentDays })}
      </LedgerCell>
      <LedgerCell as="rest" num>
        {revenueNetCents === null ? t('revenueNone') : format.money(revenueNetCents)}
      </LedgerCell>
    </LedgerRow>
  )
})
