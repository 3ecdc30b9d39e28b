import { Overlay, useOverlay, useWords } from '@kavold/ui'
import { type FormEvent, useState } from 'react'
import { DialogForm } from '../blocks/dialog-form'
import { useRun, useWorld } from '../data/react'
import { findCustomerByName } from '../data/records/customers'
import { tidy } from '../data/values/tidy'
import { customersWords } from './customers.i18n'
import { AddressFields, type ContactFields, ContactFieldset, type CustomerFields, KindField } from './detail-fields'

declare module '@kavold/ui/core' {
  interface AppOverlays {
    'ov-kunde': undefined
  }
}

const untyped: CustomerFields = { name: '', kind: 'company', street: '', city: '', salutation: 'ms' }
const untypedContact: ContactFields = { name: '', role: '', email: '' }

/** Adds a customer with one person to talk to. What was typed outlives its closing, until the customer is added. */
export function NewCustomerOverlay({ onCreated }: { readonly onCreated: (id: string) => void }) {
  const t = useWords(customersWords)
  const { close } = useOverlay()
  const run = useRun()
  const customers = useWorld((world) => world.customers)
  const [typed, setTyped] = useState(untyped)
  const [contact, setContact] = useState(untypedContact)
  const change = (changes: Partial<CustomerFields>) => setTyped({ ...typed, ...changes })
  const existing = findCustomerByName(customers, typed.name)
  const isReady = tidy(typed.name) !== '' && tidy(contact.name) !== '' && !existing

  const show = (id: string) => {
    close()
    onCreated(id)
  }
  const create = async (event: FormEvent) => {
    event.preventDefault()
    if (!isReady) return
    const created = await run(({ commands }) => commands.customers.create({ ...typed, contact }), {
      say: t('created', { name: tidy(typed.name) }),
    })
    if (!created) return
    setTyped(untyped)
    setContact(untypedContact)
    show(created.id)
  }
  return (
    <Overlay id="ov-kunde">
      <DialogForm
        title={t('createTitle')}
        sub={t('createSub')}
        submit={t('create')}
        cancel={t('cancel')}
        disabled={!isReady}
        onSubmit={create}
      >
        <div>
          <label>
            {t('fieldName')}
            <input data-autofocus="" value={typed.name} onChange={({ target }) => change({ name: target.value })} />
          </label>
          <p role="status" className="small">
            {existing && (
              <>
                {t('existsHint', { name: existing.name })}{' '}
                <button type="button" className="linkbtn" onClick={() => show(existing.id)}>
                  {t('showExisting')}
                </button>
              </>
            )}
          </p>
        </div>
        <KindField typed={typed} change={change} />
        <AddressFields typed={typed} change={change} />
        <ContactFieldset
          contact={contact}
          onChange={(changes) => setContact({ ...contact, ...changes })}
          salutation={{ typed, change }}
        />
      </DialogForm>
    </Overlay>
  )
}
