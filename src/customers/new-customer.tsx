import { Overlay, useOverlay, useWords } from '@kavold/ui'
import { type FormEvent, useState } from 'react'
import { DialogForm } from '../blocks/dialog-form'
import { Segments } from '../blocks/segments'
import { useRun, useWorld } from '../data/react'
import { type Customer, findCustomerByName } from '../data/records/customers'
import { customersWords } from './customers.i18n'

declare module '@kavold/ui/core' {
  interface AppOverlays {
    'ov-kunde': undefined
  }
}

type TypedCustomer = Pick<Customer, 'name' | 'kind' | 'street' | 'city' | 'salutation'> & {
  readonly contact: string
  readonly role: string
  readonly email: string
}

const untyped: TypedCustomer = {
  name: '',
  kind: 'company',
  street: '',
  city: '',
  contact: '',
  salutation: 'ms',
  role: '',
  email: '',
}

/** Adds a customer with one person to talk to. What was typed outlives its closing, until the customer is added. */
export function NewCustomerOverlay({ onCreated }: { readonly onCreated: (id: string) => void }) {
  const t = useWords(customersWords)
  const { close } = useOverlay()
  const run = useRun()
  const customers = useWorld((world) => world.customers)
  const [typed, setTyped] = useState(untyped)
  const change = (changes: Partial<TypedCustomer>) => setTyped({ ...typed, ...changes })
  const existing = findCustomerByName(customers, typed.name)
  const isReady = typed.name.trim() !== '' && typed.contact.trim() !== '' && !existing

  const show = (id: string) => {
    close()
    onCreated(id)
  }
  const create = async (event: FormEvent) => {
    event.preventDefault()
    if (!isReady) return
    const { contact: name, role, email, ...customer } = typed
    const created = await run(
      ({ commands }) => commands.customers.create({ ...customer, contact: { name, role, email } }),
      { say: t('created', { name: typed.name.trim() }) },
    )
    if (!created) return
    setTyped(untyped)
    show(created.id)
  }
  return (
    <Overlay id="ov-kunde" labelledBy="h-kunde">
      <DialogForm
        id="h-kunde"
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
        <ContactFields typed={typed} change={change} />
      </DialogForm>
    </Overlay>
  )
}

interface FieldsProps {
  readonly typed: TypedCustomer
  readonly change: (changes: Partial<TypedCustomer>) => void
}

function KindField({ typed, change }: FieldsProps) {
  const t = useWords(customersWords)
  return (
    <div className="choice">
      <span className="lab" aria-hidden="true">
        {t('fieldKind')}
      </span>
      <Segments
        label={t('fieldKind')}
        options={[
          { value: 'company', text: t('kindCompany') },
          { value: 'private', text: t('kindPrivate') },
        ]}
        chosen={typed.kind}
        onChoose={(kind) => change({ kind, salutation: kind === 'private' ? 'family' : 'ms' })}
      />
    </div>
  )
}

function AddressFields({ typed, change }: FieldsProps) {
  const t = useWords(customersWords)
  return (
    <div>
      <div className="pair">
        <label>
          {t('fieldStreet')}
          <input value={typed.street} onChange={({ target }) => change({ street: target.value })} />
        </label>
        <label>
          {t('fieldCity')}
          <input value={typed.city} onChange={({ target }) => change({ city: target.value })} />
        </label>
      </div>
      <p className="small muted">{t('addressHint')}</p>
    </div>
  )
}

const salutations = [
  { value: 'ms', word: 'salutationMs' },
  { value: 'mr', word: 'salutationMr' },
  { value: 'family', word: 'salutationFamily' },
  { value: 'none', word: 'salutationNone' },
] as const

function ContactFields({ typed, change }: FieldsProps) {
  const t = useWords(customersWords)
  return (
    <>
      <div className="pair">
        <label>
          {t('fieldContact')}
          <input value={typed.contact} onChange={({ target }) => change({ contact: target.value })} />
        </label>
        <label>
          {t('fieldSalutation')}
          <select
            value={typed.salutation}
            onChange={({ target }) =>
              change({ salutation: salutations.find(({ value }) => value === target.value)?.value ?? 'none' })
            }
          >
            {salutations.map(({ value, word }) => (
              <option key={value} value={value}>
                {t(word)}
              </option>
            ))}
          </select>
        </label>
      </div>
      <div className="pair">
        <label>
          {t('fieldRole')}
          <input value={typed.role} onChange={({ target }) => change({ role: target.value })} />
        </label>
        <label>
          {t('fieldEmail')}
          <input type="email" value={typed.email} onChange={({ target }) => change({ email: target.value })} />
        </label>
      </div>
    </>
  )
}
