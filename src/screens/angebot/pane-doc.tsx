import { Button, Notice, Plate, Plates, useWords } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import type { DocumentLine } from '../../data/records/lines'
import type { Offer } from '../../data/records/offers'
import type { World } from '../../data/records/world'
import { openInvoicesOf } from '../../data/views/invoices/owed'
import { draftMargin } from '../../data/views/offers/offer-reckoning'
import { offerEditorWords } from '../../offers/offer-editor.i18n'
import { MarginBlock } from './margin-block'

interface DocPaneProps {
  readonly offer: Offer
  readonly lines: readonly DocumentLine[]
  readonly isEmpty: boolean
  readonly world: World
}

/** What to know while an offer is being written. */
export function OfferDocPane({ offer, lines, isEmpty, world }: DocPaneProps) {
  const t = useWords(offerEditorWords)
  const margin = draftMargin(lines)
  return (
    <>
      <h2>{t('paneDocTitle', { number: offer.number })}</h2>
      <p className="sub">{t('paneDocSub')}</p>
      {isEmpty && (
        <Plates label={t('plateLines')}>
          <Plate s="stop" title={t('plateLines')} src={t('plateLinesSrc')} state={t('plateMissing')} />
        </Plates>
      )}
      <OpenInvoices world={world} customerId={offer.customerId} />
      {margin.count > 0 && <MarginBlock margin={margin} sub={t('marginAll', { n: margin.count })} />}
      {!isEmpty && <p className="small muted">{t('clickRow')}</p>}
    </>
  )
}

function OpenInvoices({ world, customerId }: { readonly world: World; readonly customerId: string }) {
  const { t, format } = useTexts(offerEditorWords)
  const customer = world.customers.get(customerId)
  const { count, dueCents, daysOverdue } = openInvoicesOf(world, customerId)
  if (!customer || count === 0) return null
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
          days: daysOverdue,
          avg: customer.paymentDays ?? '',
        })}
      </p>
    </Notice>
  )
}
