import { classNames, Icon, type Language, type Props, useLanguage } from '@kavold/ui'
import { Fragment, type ReactNode } from 'react'
import { contactOrMain, customerAsOf } from '../../data/records/customers'
import type { Totals } from '../../data/records/figures'
import type { DocumentBlock } from '../../data/records/lines'
import type { Offer } from '../../data/records/offers'
import { ownerOf } from '../../data/records/people'
import type { DocumentLook, LetterheadEntry } from '../../data/records/workspace'
import type { World } from '../../data/records/world'
import type { CivilDate, Stamp } from '../../data/values/dates'
import { isSameName, saysFamily } from '../../data/values/names'
import { fillText } from '../../data/values/text3'
import type { DocHandle } from './use-doc'

type PaperProps = Props<{
  doc: DocHandle
  look?: DocumentLook
  /** Stands large and faint across the sheet. */
  water?: string
  /** Of that word, where it isn't the paper's: its capitals depend on it. */
  waterLang?: Language
  children: ReactNode
}>

/** The paper that every document is printed on. */
export function Paper({ doc, look, water, waterLang, children }: PaperProps) {
  return (
    <div className={classNames('sheet doc', look?.head.color === 'graphite' && 'graphite')} lang={doc.lang}>
      {water !== undefined && <div className="doc-water" lang={waterLang} data-word={water} aria-hidden="true" />}
      {children}
    </div>
  )
}

interface InWorld {
  readonly world: World
  readonly doc: DocHandle
}

export function DocHead({ world, doc, head }: InWorld & { readonly head: LetterheadEntry }) {
  const { name, firm } = world.workspace
  return (
    <div className={classNames('doc-head', head.layout === 'center' && 'center')}>
      <p>
        {name}
        <small>{doc.format.text(head.tagline)}</small>
      </p>
      <p>
        {firm.street}, {firm.city}
        <br />
        {doc.t('phone')} {firm.phone}
        <br />
        {firm.email}
      </p>
    </div>
  )
}

const salutationKeys = {
  ms: 'salutation_ms',
  mr: 'salutation_mr',
  family: 'salutation_family',
} as const

interface AddressWindowProps {
  readonly world: World
  /** The first one names the recipient. */
  readonly lines: readonly string[]
}

/** An address as it shows through the window of an envelope, under that of the firm. */
export function AddressWindow({ world: { workspace }, lines }: AddressWindowProps) {
  const [recipient, ...rest] = lines.filter((line) => line !== '')
  const { name, firm } = workspace
  return (
    <div className="doc-addr">
      <p className="back">{[name, firm.street, firm.city].join(', ')}</p>
      <p>
        <b>{recipient}</b>
        {rest.map((line, place) => (
          <Fragment key={place}>
            <br />
            {line}
          </Fragment>
        ))}
      </p>
    </div>
  )
}

/** Whom the document is for; `sentAt` is when it went out, if it has. */
export function DocAddress({
  world,
  doc,
  document: { customerId, contactId },
  sentAt,
}: InWorld & Props<{ document: Pick<Offer, 'customerId' | 'contactId'>; sentAt?: Stamp }>) {
  const known = world.customers.get(customerId)
  if (!known) return null
  const customer = customerAsOf(known, sentAt)
  const contact = contactOrMain(customer, contactId)
  // The salutation is the main contact's; of anyone else nothing is known but the name.
  const isKnown = customer.salutation !== 'none' && contact === customer.contacts[0]
  const salutation = isKnown ? doc.t(salutationKeys[customer.salutation]) : ''
  const name = contact && !isSameName(contact.name, customer.name) ? contact.name : ''
  const isSaid = saysFamily(salutation) && saysFamily(`${customer.name} ${name}`)
  const person = name && !isSaid ? `${salutation} ${name}`.trim() : name
  return <AddressWindow world={world} lines={[customer.name, person, customer.street, customer.city]} />
}

export type MetaRow = readonly [label: string, value: string]

/** A row without a value is a label that speaks for itself. */
export function DocMeta({ rows }: { readonly rows: readonly MetaRow[] }) {
  return (
    <dl className="doc-meta">
      {rows.map(([label, value]) => (
        <Fragment key={label}>
          <dt>{label}</dt>
          <dd>{value}</dd>
        </Fragment>
      ))}
    </dl>
  )
}

type DocSumsProps = Props<{
  sums: Totals
  doc: DocHandle
  /** Under the small-business scheme no VAT is shown. */
  small: boolean
  total?: string
  /** Of whom the sums bind. It is only printed. */
  stamp?: ReactNode
}>

export function DocSums({ sums, doc: { t, format }, small, total = t('gross'), stamp }: DocSumsProps) {
  const { netCents, grossCents, groups } = sums
  return (
    <div className="doc-end">
      {stamp}
      <dl className="doc-sum">
        <dt>{t('net')}</dt>
        <dd>{format.money(netCents)}</dd>
        {!small &&
          groups.map(({ vatBp, netCents, vatCents }) => (
            <Fragment key={vatBp}>
              {/* Of several rates each names what it is charged on, as the law asks for. */}
              <dt>
                {t(groups.length > 1 ? 'vatOn' : 'vat', { rate: format.rate(vatBp), net: format.money(netCents) })}
              </dt>
              <dd>{format.money(vatCents)}</dd>
            </Fragment>
          ))}
        <dt className="total">{total}</dt>
        <dd className="total">{format.money(grossCents)}</dd>
      </dl>
    </div>
  )
}

/** One of the terms under the sums. */
export function Term({ title, children }: Props<{ title?: string; children: ReactNode }>) {
  return (
    <p>
      {title !== undefined && <b>{title}.</b>} {children}
    </p>
  )
}

/** A tag behind the blocks with these ids, in the language of the interface. */
export interface BlockMarks {
  readonly ids: ReadonlySet<string>
  readonly label: string
}

type DocTermsProps = Props<{
  blocks: readonly DocumentBlock[]
  validUntil: CivilDate
  doc: DocHandle
  marks?: BlockMarks
}>

export function DocTerms({ blocks, validUntil, doc: { format }, marks }: DocTermsProps) {
  const language = useLanguage()
  return (
    <div className="doc-terms">
      {blocks
        .filter((block) => block.on)
        .map((block) => (
          <Term key={block.id} title={format.text(block.title)}>
            {fillText(format.text(block.text), { validUntil: format.date(validUntil, 'numeric') })}
            {marks?.ids.has(block.id) && (
              <>
                {' '}
                <span className="tag" lang={language}>
                  {marks.label}
                </span>
              </>
            )}
          </Term>
        ))}
    </div>
  )
}

/** Says that the sheet is fixed, and since when. Its checksum isn't broken over two lines. */
export function LockLine({ children }: { readonly children: string }) {
  return (
    <div className="doc-lock">
      <Icon name="lock" size="s" />
      <span>
        {children.split(/(\S+…\S+)/).map((part, place) => (place % 2 === 0 ? part : <span key={part}>{part}</span>))}
      </span>
    </div>
  )
}

export function DocFoot({ world, doc: { t } }: InWorld) {
  const { name, firm } = world.workspace
  return (
    <div className="doc-foot">
      <p>
        {name}
        <br />
        {t('owner', { name: ownerOf(world)?.name })}
        <br />
        {firm.street}, {firm.city}
      </p>
      <p>
        {firm.bank}
        <br />
        {t('iban')} {firm.iban}
        <br />
        {t('bic')} {firm.bic}
      </p>
      <p>
        {t('taxNumber')} {firm.taxNumber}
        <br />
        {firm.chamber}
        <br />
        {t('sample')}
      </p>
    </div>
  )
}
