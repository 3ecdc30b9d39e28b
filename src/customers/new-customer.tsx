/*
 * Collects a new customer with one contact and creates it. What is typed starts from a constant
 * blank and goes through `useEdits` with a kept store. The typed name is compared with the known
 * customers on each render, and a match blocks the submit button and offers the existing customer
 * instead. Both ways out meet in `show`, which closes the dialog and passes an id to the caller.
 */
import { Overlay, useOverlay, useWords } from '@kavold/ui'
import { DialogForm } from '../blocks/dialog-form'
import { createKept } from '../blocks/kept'
import { emptyFields } from '../blocks/missing'
import { TextField } from '../blocks/text-field'
import { useEdits } from '../blocks/use-edits'
import { useRun, useWorld } from '../data/react'
import { findCustomerByName } from '../data/records/customers'
import { tidy } from '../data/values/tidy'
import { customersWords } from './customers.i18n'
import { AddressFields, type ContactFields, ContactFieldset, type CustomerFields, KindField } from './detail-fields'

/**
 * `undefined` says that this overlay opens without a payload, unlike the one for details, which
 * needs a customer's id.
 */
declare module '@kavold/ui/core' {
  interface AppOverlays {
    'ov-kunde': undefined
  }
}

type TypedCustomer = CustomerFields & { readonly contact: ContactFields }

/**
 * `company` with `ms` is the same pair that `KindField` sets, so switching to private and back
 * returns to this start.
 */
const untyped: TypedCustomer = {
  name: '',
  kind: 'company',
  street: '',
  city: '',
  salutation: 'ms',
  contact: { name: '', role: '', email: '' },
}

const keptTyped = createKept<TypedCustomer | undefined>(undefined)

interface NewCustomerProps {
  readonly onCreated: (id: string) => void
}

/** Adds a customer with one person to talk to. */
export const NewCustomerOverlay = (props: NewCustomerProps) => (
  <Overlay id="ov-kunde">
    <NewCustomer {...props} />
  </Overlay>
)

function NewCustomer({ onCreated }: NewCustomerProps) {
  const t = useWords(customersWords)
  const { close } = useOverlay()
  const run = useRun()
  const customers = useWorld((world) => world.customers)
  const { edited: typed, change, field, drop, restore } = useEdits(untyped, keptTyped)
  // The contact is nested, so its changes are spread over the whole contact before they go to
  // `change`. Passing them alone would lose the other contact fields.
  const { contact } = typed
  const existing = findCustomerByName(customers, typed.name)
  // Just the two names are asked for. Address, role and email may stay empty and be completed
  // later in the details dialog.
  const missing = emptyFields({ [t('fieldName')]: typed.name, [t('fieldContact')]: contact.name })

  // Also used for an existing customer. Nothing is dropped on that way, so the typed text stays in
  // the edits.
  const show = (id: string) => {
    close()
    onCreated(id)
  }
  const create = async () => {
    const created = await run(({ commands }) => commands.customers.create(typed), {
      say: t('created', { name: tidy(typed.name) }),
      takenBack: restore,
    })
    // A failed run ends here, with the dialog open and the text intact. The edits are dropped only
    // after success, so that the next new customer starts blank.
    if (!created) return
    drop()
    show(created.id)
  }
  return (
    <DialogForm
      title={t('createTitle')}
      sub={t('createSub')}
      submit={t('create')}
      cancel={t('cancel')}
      missing={missing}
      disabled={existing !== undefined}
      onSubmit={create}
    >
      <div>
        <TextField label={t('fieldName')} required data-autofocus="" {...field('name')} />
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
        onChange={(changes) => change({ contact: { ...contact, ...changes } })}
        salutation={{ typed, change }}
      />
    </DialogForm>
  )
}
