/*
 * Draws what a call shows: a banner, the offer or invoice that both sides look at, the controls,
 * and a consent notice while the transcript switch is on. CallStage keeps the id of the chosen
 * line and hands it down with its setter. useSpokenLine turns that id and the switches into marks,
 * which the sheet draws; a choice made in the sheet goes back up through onChoose, and the marks
 * are worked out anew.
 */
import { CallBanner, Notice, useWords, wholeCodes } from '@kavold/ui'
import { useEffect, useRef, useState } from 'react'
import { useTexts } from '../../blocks/format'
import { usePerson } from '../../data/react'
import { customerName } from '../../data/records/customers'
import type { DocumentLine } from '../../data/records/lines'
import type { Thread } from '../../data/records/threads'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { isWithClient } from '../../data/views/offers/offers'
import { invoiceSums, offerSums } from '../../data/views/sums'
import { type CallDocument, firstTopic } from '../../data/views/threads/calls'
import { InvoiceSheet } from '../../invoices/sheet/invoice-sheet'
import { OfferSheet } from '../../offers/offer-sheet'
import { CallControls } from './call-controls'
import type { Protocol } from './protocol'
import { callWords } from './ruf.i18n'
import type { CallSwitches } from './switches'

export interface CallProps {
  readonly world: World
  readonly thread: Thread
  readonly document: CallDocument | undefined
  readonly switches: CallSwitches
}

/** On a phone it opens far from the bar that called for it. */
const bringIntoView = (element: HTMLElement | null) => element?.scrollIntoView({ block: 'nearest' })

/** What both sides look at, and the buttons under it. */
export function CallStage({ protocol, ...props }: CallProps & { readonly protocol: Protocol }) {
  const t = useWords(callWords)
  const { world, thread, document, switches } = props
  // Held here and not in SharedSheet, because the sheet is taken away when its switch goes off. So
  // the choice is still there when the sheet comes back.
  const [chosen, choose] = useState<string>()
  return (
    <div className="call-stage">
      <Banner {...props} />
      {switches.isOn('sheet') ? (
        document && (
          <SharedSheet world={world} document={document} switches={switches} chosen={chosen} onChoose={choose} />
        )
      ) : (
        <p className="muted">{t('sheetOff')}</p>
      )}
      <CallControls world={world} thread={thread} protocol={protocol} switches={switches} />
      {switches.isOn('transcript') && (
        <div ref={bringIntoView} className="call-consent">
          <Notice quiet s="wait" title={t('consentTitle')}>
            <p>{t('consentText')}</p>
            <p>{t('consentVersion')}</p>
          </Notice>
        </div>
      )}
    </div>
  )
}

/**
 * Offers and invoices are summed by different functions, so the kind has to be checked before the
 * total can be read.
 */
const documentSums = (world: World, document: CallDocument) =>
  document.kind === 'offer' ? offerSums(world, document.offer) : invoiceSums(world, document.invoice)

/** The clock ticks in here, so that the sheet isn't drawn anew each second. */
function Banner({ world, thread, document }: CallProps) {
  const { t, format } = useTexts(callWords)
  // Offer or invoice, whichever the document holds. It is undefined without a document, and the
  // title then falls back to the customer alone.
  const record = document && (document.kind === 'offer' ? document.offer : document.invoice)
  // The customer of the document goes before the one of the thread. Without a document, only a
  // thread of the kind 'customer' has a customer id to give.
  const customerId = record?.customerId ?? (thread.kind === 'customer' ? thread.about : '')
  const customer = customerName(world, customerId)
  return (
    <CallBanner startSeconds={0}>
      <b>
        {thread.kind === 'customer' || !record
          ? t('bannerCustomer', { customer })
          : wholeCodes(
              t(document?.kind === 'offer' ? 'bannerOffer' : 'bannerInvoice', { number: record.number, customer }),
            )}
      </b>
      {document && <b className="call-total">{format.money(documentSums(world, document).grossCents)}</b>}
      <span className="meta">{t('bannerProbe')}</span>
    </CallBanner>
  )
}

interface SheetProps extends Pick<CallProps, 'world' | 'switches'> {
  readonly document: CallDocument
  /** The line that somebody chose, so far. */
  readonly chosen: string | undefined
  readonly onChoose: (lineId: string) => void
}

function SharedSheet({ document, ...spoken }: SheetProps) {
  const { world } = spoken
  const t = useWords(callWords)
  // Both kinds carry their lines under the same name, so useSpokenLine needn't know which of them
  // is shown.
  const { lines } = document.kind === 'offer' ? document.offer : document.invoice
  // The ref goes on the wrapper below, so the hook can search whichever sheet is drawn in it.
  // OfferSheet takes the marks as separate props, InvoiceSheet as one object.
  const { marks, sheet } = useSpokenLine(lines, spoken)
  const label = t('sheetLabel')
  return (
    <div ref={sheet} className="call-sheet">
      {document.kind === 'offer' ? (
        <OfferSheet
          offer={document.offer}
          world={world}
          positionsLabel={label}
          lock={
            isWithClient(document.offer, stampDate(world.now)) &&
            lines.some((line) => line.optional) && <p className="small">{t('chooseNote')}</p>
          }
          {...marks}
        />
      ) : (
        <InvoiceSheet invoice={document.invoice} world={world} positionsLabel={label} marks={marks} />
      )}
    </div>
  )
}

/** The line that both speak of, with the marks that the bar sets on it. */
function useSpokenLine(
  lines: readonly DocumentLine[],
  { world, switches, chosen, onChoose }: Omit<SheetProps, 'document'>,
) {
  const t = useWords(callWords)
  const me = usePerson()
  const sheet = useRef<HTMLDivElement>(null)
  // The chosen id is looked up among the lines at hand on each render. If line b was chosen and
  // the document now shown has no b, the id finds nothing and firstTopic decides, just as before
  // any choice. With no topic either, the result is undefined and no line is marked.
  const selected = (lines.find((line) => line.id === chosen) ?? firstTopic(lines))?.id
  // Calling has no line of its own: it raises the selected one, and with the switch off there is
  // none.
  const called = switches.isOn('calling') ? selected : undefined

  // Runs after drawing, when the element with the class is-called can be in the page. It depends
  // on the id alone, so the sheet scrolls when calling is turned on or the line changes, and not
  // on each render, which would pull the reader back.
  useEffect(() => {
    if (called !== undefined) sheet.current?.querySelector('.is-called')?.scrollIntoView({ block: 'center' })
  }, [called])

  // Takes the part of the name before the first space. A person who isn't found leaves it
  // undefined.
  const name = world.people.get(me)?.name.split(' ')[0]
  // Pointing and calling are separate switches on the same line, so it can carry one mark, both or
  // neither.
  const isPointed = selected !== undefined && switches.isOn('pointing')
  return {
    sheet,
    marks: {
      selected: selected ?? null,
      // Passes on the id and not the line itself, so that the lookup above finds the line as it is
      // now, even after its record was replaced.
      onSelect: (line: DocumentLine) => onChoose(line.id),
      called: new Set(called === undefined ? [] : [called]),
      pointers: new Map(isPointed ? [[selected, t('pointer', { name })]] : []),
    },
  }
}
