/*
 * Lets a person edit a customer's stored details in an overlay. The overlay's payload names the
 * customer, the world supplies the record, and the form turns it into plain typed values.
 * `useEdits` gets those values together with the kept store and the customer's id, and the fields
 * read and write through what it returns. Saving sends the whole edited value to the update
 * command, and the edits are dropped and the dialog closed only when that run succeeds.
 */
import { Overlay, useOverlay, usePayload } from '@kavold/ui'
import { DialogForm } from '../blocks/dialog-form'
import { DiscardEdits } from '../blocks/discard-edits'
import { useTexts } from '../blocks/format'
import { createKept } from '../blocks/kept'
import { emptyFields } from '../blocks/missing'
import { TextField } from '../blocks/text-field'
import { useEdits } from '../blocks/use-edits'
import { useRun, useWorld } from '../data/react'
import type { Customer } from '../data/records/customers'
import { tidy } from '../data/values/tidy'
import { customersWords } from './customers.i18n'
import {
  AddressFields,
  type ContactFields,
  ContactFieldset,
  type CustomerFields,
  type FirstField,
  KindField,
} from './detail-fields'

declare module '@kavold/ui/core' {
  interface AppOverlays {
    'ov-kunde-details': { readonly customerId: string }
  }
}

/** Completes or corrects a customer, from their pane or from whatever lacks an address. */
export function CustomerDetailsOverlay() {
  const payload = usePayload('ov-kunde-details')
  // The payload can be absent, so the id may be undefined here. When no customer comes back, the
  // overlay below holds no form.
  const customer = useWorld((world) => world.customers.get(payload?.customerId))
  return (
    <Overlay id="ov-kunde-details" sticky>
      {customer && <DetailsForm customer={customer} />}
    </Overlay>
  )
}

/**
 * The id travels with each contact's typed text: it keys the contact's fieldset and goes to the
 * update command along with the rest.
 */
type TypedDetails = CustomerFields & { readonly contacts: readonly (ContactFields & { readonly id: string })[] }

/** What was typed outlives the dialog, until it is saved or discarded. */
const keptDetails = createKept<TypedDetails | undefined>(undefined)

/**
 * The order of the checks decides: with a street but neither city nor email, the answer is `city`.
 * `name` is the fallback when nothing is missing, and also for a customer without contacts,
 * because `undefined` is not `''`.
 */
function firstMissing({ street, city, contacts }: TypedDetails): FirstField {
  if (street === '') return 'street'
  if (city === '') return 'city'
  return contacts[0]?.email === '' ? 'email' : 'name'
}

function DetailsForm({ customer }: { readonly customer: Customer }) {
  const { t, format } = useTexts(customersWords)
  const { close } = useOverlay()
  const run = useRun()
  const { name, kind, street, city, salutation } = customer
  // A missing email becomes `''`, so that the input has a string to show and `firstMissing` can
  // compare against it.
  const stored: TypedDetails = {
    name,
    kind,
    street,
    city,
    salutation,
    contacts: customer.contacts.map((contact) => ({
      id: contact.id,
      name: contact.name,
      role: format.text(contact.role),
      email: contact.email ?? '',
    })),
  }
  const edits = useEdits(stored, keptDetails, customer.id)
  const { edited, change, field, isChanged } = edits
  // Taken from the stored values and not the edited ones, so the field marked for focus doesn't
  // move while someone types.
  const first = firstMissing(stored)
  // Only the first contact with a blank name is looked for. However many are blank, `missing`
  // gains a single entry for contacts, and none when all have names.
  const unnamed = edited.contacts.find((contact) => tidy(contact.name) === '')
  const missing = emptyFields({ [t('fieldName')]: edited.name, ...(unnamed && { [t('fieldContact')]: '' }) })

  // A falsy result returns early, which leaves the dialog open with the typed text in it.
  const save = async () => {
    const saved = await run(({ commands }) => commands.customers.update(customer.id, edited), {
      say: t('detailsSaved', { name: tidy(edited.name) }),
      takenBack: edits.restore,
    })
    if (!saved) return
    edits.drop()
    close()
  }
  // A change to a contact is matched by object identity, so one entry is replaced and the others
  // stay the same objects. Salutation and focus go to the contact at place 0 only.
  return (
    <DialogForm
      wide
      title={t('detailsTitle')}
      sub={t('detailsSub')}
      submit={t('detailsSave')}
      cancel={t('cancel')}
      discard={isChanged && <DiscardEdits discard={edits.discard} restore={edits.restore} />}
      missing={missing}
      disabled={!isChanged}
      onSubmit={save}
    >
      <TextField label={t('fieldName')} data-autofocus={first === 'name' ? '' : undefined} {...field('name')} />
      <KindField typed={edited} change={change} />
      <AddressFields typed={edited} change={change} first={first} />
      {edited.contacts.map((contact, place) => (
        <div key={contact.id} className="stack" role="group" aria-label={`${t('fieldContact')} ${place + 1}`}>
          <ContactFieldset
            contact={contact}
            onChange={(changes) =>
              change({ contacts: edited.contacts.map((each) => (each === contact ? { ...each, ...changes } : each)) })
            }
            salutation={place === 0 ? { typed: edited, change } : undefined}
            first={place === 0 ? first : undefined}
          />
        </div>
      ))}
    </DialogForm>
  )
}
