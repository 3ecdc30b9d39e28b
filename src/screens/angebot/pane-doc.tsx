/*
 * Fills the pane beside an editable offer when no line, sum or suggestion is looked at. isEmpty
 * switches between the plate for missing lines and the hint about the rows, while the margin hangs
 * on the counted lines and the notice on the customer's open invoices. Everything is derived anew
 * from the shown version and the world on each render.
 */
import { Button, Notice, Plate, Plates, useWords } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import type { Offer } from '../../data/records/offers'
import { depositBlockId } from '../../data/records/vocabulary'
import type { World } from '../../data/records/world'
import { openInvoicesOf } from '../../data/views/invoices/owed'
import type { OfferSheetVersion } from '../../data/views/looks'
import { draftMargins } from '../../data/views/offers/offer-reckoning'
import { offerEditorWords } from '../../offers/offer-editor.i18n'
import { MarginBlock } from './margin-block'

interface DocPaneProps {
  readonly offer: Offer
  readonly shown: OfferSheetVersion
  readonly isEmpty: boolean
  readonly world: World
}

/** What to know while an offer is being written. */
export function OfferDocPane({ offer, shown: { lines, blocks }, isEmpty, world }: DocPaneProps) {
  const t = useWords(offerEditorWords)
  const margins = draftMargins(lines)
  // The count of lines that are certain, also named in the margin's subtitle. If it is 0 the
  // margin block still shows as long as margins.open is there; with neither, there is nothing to
  // reckon.
  const { count: n } = margins.certain
  return (
    <>
      <h2>{t('paneDocTitle', { number: offer.number })}</h2>
      <p className="sub">{t('paneDocSub')}</p>
      {isEmpty && (
        <Plates label={t('plateLines')}>
          <Plate s="stop" title={t('plateLines')} src={t('plateLinesSrc')} state={t('plateMissing')} />
        </Plates>
      )}
      <OpenInvoices world={world} customerId={offer.customerId} blocks={blocks} />
      {(n > 0 || margins.open) && <MarginBlock margins={margins} sub={t('marginAll', { n })} />}
      {!isEmpty && <p className="small muted">{t('clickRow')}</p>}
    </>
  )
}

interface OpenInvoicesProps extends Pick<OfferSheetVersion, 'blocks'> {
  readonly world: World
  readonly customerId: string
}

function OpenInvoices({ world, customerId, blocks }: OpenInvoicesProps) {
  const { t, format } = useTexts(offerEditorWords)
  const customer = world.customers.get(customerId)
  const { count, dueCents, daysMissing } = openInvoicesOf(world, customerId)
  // The notice needs both a customer found in the world, for the name and the link, and at least
  // one open invoice.
  if (!customer || count === 0) return null
  // Only a deposit block that is switched off is found, so the notice names it just where it could
  // still be switched on.
  const deposit = blocks.find(({ id, on }) => id === depositBlockId && !on)
  return (
    <Notice
      quiet
      s="wait"
      title={t('noticeInvoices')}
      actions={
        <Button sm to={`/kunden?id=${customer.id}`}>
          {t('seeCustomer')}
        </Button>
      }
    >
      <p>
        {t('noticeInvoicesText', {
          customer: customer.name,
          n: count,
          sum: format.money(dueCents),
          days: daysMissing,
          avg: customer.paymentDays ?? '',
          block: deposit ? format.text(deposit.title) : '',
        })}
      </p>
    </Notice>
  )
}
