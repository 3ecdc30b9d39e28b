/*
 * Puts the customers page together from the ledger board, the chosen customer's pane as the
 * inspector and the overlay for a new customer. The selected id is the state they share: the board
 * shows and sets it, the inspector follows it, and a newly created customer becomes the selection.
 */
import { Button, MainHead, useOverlay, useWords } from '@kavold/ui'
import { useSelection } from '../../browser/selection'
import { goToDetails } from '../../browser/show-details'
import { CustomerPane } from '../../customers/customer-pane'
import { customersWords } from '../../customers/customers.i18n'
import { NewCustomerOverlay } from '../../customers/new-customer'
import { useWorld } from '../../data/react'
import { customersInLedgerOrder } from '../../data/views/customers/ledger'
import { Work } from '../../shell/work'
import { CustomersBoard } from './customers-board'

/** Who owes what, and everything that is open with one customer. */
export default function Kunden() {
  const t = useWords(customersWords)
  const { open } = useOverlay()
  const world = useWorld()
  // The top customer of the ledger is the default choice. With no customers the lookup below finds
  // nothing and the inspector is left out.
  const [first] = customersInLedgerOrder(world)
  const [selectedId, select] = useSelection(world.customers, first?.customer.id ?? '')
  const selected = world.customers.get(selectedId)
  // Used for a new customer, who is selected and then has the details brought up; a choice on the
  // board just selects.
  const show = (id: string) => {
    select(id)
    goToDetails()
  }
  return (
    <Work
      inspector={selected && { label: t('inspector'), children: <CustomerPane customer={selected} world={world} /> }}
    >
      <MainHead
        look="explains"
        title={t('title')}
        sub={t('sub', { n: world.customers.size })}
        actions={
          <Button kind="primary" icon="plus" onClick={() => open('ov-kunde')}>
            {t('newCustomer')}
          </Button>
        }
      />
      <div className="stack">
        <CustomersBoard world={world} selectedId={selectedId} onSelect={select} />
      </div>
      <NewCustomerOverlay onCreated={show} />
    </Work>
  )
}
