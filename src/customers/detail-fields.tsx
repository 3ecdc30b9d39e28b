/*
 * Supplies the form fields that the dialogs for new and for existing customers share. The fields
 * hold no state: typed values come in as props, and a change goes out as a partial object that the
 * caller merges. Kind and salutation are tied together, since choosing a kind also sets a
 * salutation. The optional `first` tells which field carries the mark for focus.
 */
import { useWords } from '@kavold/ui'
import { Segments } from '../blocks/segments'
import { TextField } from '../blocks/text-field'
import { fieldsOf } from '../blocks/use-edits'
import type { CustomerDetails } from '../data/records/customers'
import { customersWords } from './customers.i18n'

/** A contact as a person types them. */
export interface ContactFields {
  readonly name: string
  readonly role: string
  readonly email: string
}

/** What a person types of the customer itself. */
export type CustomerFields = Omit<CustomerDetails, 'contacts'>

/** The field that the dialog begins in: the first one that is missing. */
export type FirstField = 'name' | 'street' | 'city' | 'email'

/**
 * React writes a data attribute with an empty value when it gets `''`, and leaves it out for
 * `undefined`. A boolean would be written as text, so `false` would still put the attribute there.
 */
const focusWhen = (isFirst: boolean) => (isFirst ? '' : undefined)

/**
 * `change` is given only the fields that differ, so whoever passes it must keep the others.
 */
interface FieldsProps {
  readonly typed: CustomerFields
  readonly change: (changes: Partial<CustomerFields>) => void
}

/**
 * There is no segment for `trust`, so it shows as `company`, and the typed kind stays `trust`
 * until someone chooses. A choice overwrites the salutation too: `private` brings `family`,
 * `company` brings `ms`, whatever was set before.
 */
export function KindField({ typed, change }: FieldsProps) {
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
        chosen={typed.kind === 'trust' ? 'company' : typed.kind}
        onChoose={(kind) => change({ kind, salutation: kind === 'private' ? 'family' : 'ms' })}
      />
    </div>
  )
}

export function AddressFields({ typed, change, first }: FieldsProps & { readonly first?: FirstField }) {
  const t = useWords(customersWords)
  const field = fieldsOf(typed, change)
  return (
    <div>
      <div className="pair">
        <TextField label={t('fieldStreet')} data-autofocus={focusWhen(first === 'street')} {...field('street')} />
        <TextField label={t('fieldCity')} data-autofocus={focusWhen(first === 'city')} {...field('city')} />
      </div>
      <p className="small muted">{t('addressHint')}</p>
    </div>
  )
}

/**
 * The order here is the order in the select. `as const` keeps each value a literal type, which
 * `SalutationField` relies on when it passes one to `change`.
 */
const salutations = [
  { value: 'ms', word: 'salutationMs' },
  { value: 'mr', word: 'salutationMr' },
  { value: 'family', word: 'salutationFamily' },
  { value: 'none', word: 'salutationNone' },
] as const

interface ContactFieldsProps {
  readonly contact: ContactFields
  readonly onChange: (changes: Partial<ContactFields>) => void
  /** The main contact's: documents call nobody else by it. */
  readonly salutation?: FieldsProps | undefined
  /**
   * Only `email` has an effect here. `name` means the customer's own name, which the dialog itself
   * renders, and not the contact's.
   */
  readonly first?: FirstField | undefined
}

export function ContactFieldset({ contact, onChange, salutation, first }: ContactFieldsProps) {
  const t = useWords(customersWords)
  const field = fieldsOf(contact, onChange)
  // Built once because it stands in one of two places: beside the salutation for the main contact,
  // or alone.
  const name = <TextField label={t('fieldContact')} required {...field('name')} />
  return (
    <>
      {salutation ? (
        <div className="pair">
          {name}
          <SalutationField {...salutation} />
        </div>
      ) : (
        name
      )}
      <div className="pair">
        <TextField label={t('fieldRole')} {...field('role')} />
        <TextField
          label={t('fieldEmail')}
          type="email"
          data-autofocus={focusWhen(first === 'email')}
          {...field('email')}
        />
      </div>
    </>
  )
}

/**
 * The salutation belongs to the customer, so this edits the customer's fields from inside a
 * contact's fieldset. The select hands back a plain string; looking it up in `salutations` gives
 * it its type again, with `none` if nothing matches.
 */
function SalutationField({ typed, change }: FieldsProps) {
  const t = useWords(customersWords)
  return (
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
  )
}
