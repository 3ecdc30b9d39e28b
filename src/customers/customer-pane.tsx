/*
 * Shows one customer as a stack of sections, from what is open down to the buttons that start an
 * offer or an invoice. The pane passes the stored customer through `withPaidSince` once and hands
 * the result to its sections, so that they speak of the same figures. The sections keep no state
 * of their own. Writing goes through commands given to `run`, and the id that comes back decides
 * where to go next.
 */
import {
  ActionsAtHand,
  Board,
  BoardHead,
  BoardMore,
  BoardRows,
  Button,
  KeyValueRows,
  Link,
  Panel,
  Row,
  useOverlay,
  useWords,
  WhoChip,
} from '@kavold/ui'
import { memo } from 'react'
import { BarRow, Bars } from '../blocks/bars'
import { useTexts } from '../blocks/format'
import { useGo } from '../browser/links'
import { useRun, useWorld } from '../data/react'
import type { Customer } from '../data/records/customers'
import type { World } from '../data/records/world'
import { stampDate } from '../data/values/dates'
import { customerOpenItems } from '../data/views/customers/open-items'
import { agreedDays, withPaidSince } from '../data/views/customers/paid-since'
import { barWidth } from '../data/views/day/bars'
import { blankFreeDraft } from '../data/views/invoices/invoice-desk'
import { offersNewestFirst } from '../data/views/offers/offer-list'
import { isWithClient } from '../data/views/offers/offers'
import { invoiceWords } from '../invoices/invoice.i18n'
import { customerKeyFacts } from './customer-facts'
import { customerSinceText, mainContactText, objectText } from './customer-texts'
import { customersWords } from './customers.i18n'
import { openItemRow } from './open-item-row'

/**
 * `memo` compares both by identity: a parent that renders again with the same two objects doesn't
 * render the pane again, while a new world object does.
 */
interface CustomerPaneProps {
  readonly customer: Customer
  readonly world: World
}

/** What is open with one customer, how they pay, and whom to talk to. */
export const CustomerPane = memo(function CustomerPane({ customer: stored, world }: CustomerPaneProps) {
  const { t, format } = useTexts(customersWords)
  // The sections below must get this customer and not `stored`, or the key facts and the payment
  // bars could disagree.
  const customer = withPaidSince(world, stored)
  return (
    <>
      <OpenItems customer={customer} world={world} />
      <KeyValueRows rows={customerKeyFacts(customer, world, t, format)} />
      <PaymentBehaviour customer={customer} target={agreedDays(world, customer.id)} />
      <Contacts customer={customer} />
      <ClientPage customer={customer} world={world} />
      <CustomerActions customer={customer} />
    </>
  )
})

function OpenItems({ customer, world }: CustomerPaneProps) {
  const { t, format } = useTexts(customersWords)
  const invoiceT = useWords(invoiceWords)
  const items = customerOpenItems(world, customer.id)
  // The two texts are joined without a separator, so any space or comma between them has to come
  // from the wording of `objectOf`. In the heading, `filter(Boolean)` drops an empty contact text,
  // which would otherwise leave a stray full stop in front.
  const since = `${customerSinceText(customer, t, format)}${objectText(customer, t)}`
  return (
    <Board mini>
      <BoardHead
        title={customer.name}
        no={items.length}
        sub={[mainContactText(customer, format), since].filter(Boolean).join('. ')}
      />
      {items.length === 0 ? (
        <BoardMore>{t('nothingOpen')}</BoardMore>
      ) : (
        <BoardRows>
          {items.map((item) => {
            // The id is taken out because React needs it as the key. The rest of the row has the
            // names of the props of `Row` and is spread onto it.
            const { id, ...row } = openItemRow(item, { world, t, invoiceT, format })
            return <Row key={id} small {...row} />
          })}
        </BoardRows>
      )}
    </Board>
  )
}

/** The longest bar leaves room, so that it doesn't read as a limit that is reached. */
const barRoom = 1.4

function PaymentBehaviour({ customer, target }: { readonly customer: Customer; readonly target: number }) {
  const t = useWords(customersWords)
  const { paymentTrend, paidInvoiceCount } = customer
  // A single year has nothing to be compared with, so the panel is left out.
  if (paymentTrend.length < 2) return null
  // The 1 keeps the scale above zero when the days are all 0. With 10 and 20 days, the longest is
  // 20 and the bars are measured against 20 * 1.4 = 28.
  const longest = Math.max(1, ...paymentTrend.map(({ days }) => days))
  return (
    <Panel title={t('behaviourTitle')} sub={t('behaviourSub', { n: paidInvoiceCount })}>
      <Bars brief label={t('behaviourLabel')}>
        {paymentTrend.map(({ year, days }) => (
          <BarRow
            key={year}
            label={String(year)}
            width={barWidth(days, longest * barRoom)}
            value={t('paysDays', { n: days })}
          />
        ))}
      </Bars>
      <p className="small muted">{t('behaviourNote', { target })}</p>
    </Panel>
  )
}

/**
 * The button hands over the id alone. The dialog looks the customer up in the world, so it edits
 * the stored record and not the one that `withPaidSince` returned.
 */
function Contacts({ customer: { id: customerId, contacts } }: Pick<CustomerPaneProps, 'customer'>) {
  const { t, format } = useTexts(customersWords)
  const { open } = useOverlay()
  return (
    <Panel title={t('contactsTitle')} sub={contacts.length}>
      <ul className="list">
        {contacts.map(({ id, initials, name, role, email, note }) => (
          <li key={id}>
            <WhoChip size="s" guest initials={initials} />
            <span>
              <b>{name}</b>
              <span className="meta">
                {[format.text(role), email, note && format.text(note)].filter(Boolean).join('. ')}
              </span>
            </span>
          </li>
        ))}
      </ul>
      <button type="button" className="linkbtn" onClick={() => open('ov-kunde-details', { customerId })}>
        {t('changeDetails')}
      </button>
    </Panel>
  )
}

/** The way to what the customer sees of an offer that waits for them. */
function ClientPage({ customer: { id }, world }: CustomerPaneProps) {
  const t = useWords(customersWords)
  const today = stampDate(world.now)
  // `find` stops at the first match, so with two offers waiting for the customer, the link leads
  // to the one that comes first in the list.
  const offer = offersNewestFirst(world).find((sent) => sent.customerId === id && isWithClient(sent, today))
  if (!offer) return null
  return (
    <Link className="linkbtn" to={`/bestaetigung?id=${offer.id}`}>
      {t('clientPage')}
    </Link>
  )
}

function CustomerActions({ customer: { id, name } }: Pick<CustomerPaneProps, 'customer'>) {
  const t = useWords(customersWords)
  const run = useRun()
  const go = useGo()
  // Read through `useWorld`, so the button knows of a blank draft that appeared after the pane was
  // first shown.
  const blank = useWorld((world) => blankFreeDraft(world, id))

  const writeOffer = async () => {
    const offer = await run(({ commands }) => commands.offers.createDraft(id), { say: t('offerDrafted', { name }) })
    // Without an offer there is no id to go to, so a falsy result leaves the person where they
    // are.
    if (offer) go({ to: '/angebot', search: { id: offer.id } })
  }
  const writeInvoice = async () => {
    const say = t('invoiceDrafted', { name })
    // A blank draft that is already there is opened again, which keeps repeated clicks from piling
    // up empty invoices. In that case `run` isn't called, and `say` goes unused.
    const invoice = blank ?? (await run(({ commands }) => commands.invoices.createFreeDraft(id), { say }))
    if (invoice) go({ to: '/rechnung', search: { id: invoice.id } })
  }
  return (
    <ActionsAtHand>
      <Button sm onClick={writeOffer}>
        {t('writeOffer')}
      </Button>
      <Button sm kind="quiet" onClick={writeInvoice}>
        {t('writeInvoice')}
      </Button>
    </ActionsAtHand>
  )
}
