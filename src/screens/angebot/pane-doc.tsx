import { Button, Notice, useWords } from '@kavold/ui'
import { lineCounts, marginOf } from '../../data/records/figures'
import type { DocumentLine } from '../../data/records/lines'
import type { Offer } from '../../data/records/offers'
import type { World } from '../../data/records/world'
import { unpaidInvoicesOf } from '../../data/views/offer-editor'
import { offerEditorWords } from '../../panes/offer-editor.i18n'
import { useFormat } from '../../view/format'
import { MarginBlock } from './margin-block'

interface DocPaneProps {
  readonly offer: Offer
  readonly lines: readonly DocumentLine[]
  readonly world: World
}

const withSuggestions = { withSuggestions: true } as const

/** What to know while an offer is being written. */
export function OfferDocPane({ offer, lines, world }: DocPaneProps) {
  const t = useWords(offerEditorWords)
  const n = lines.filter((line) => lineCounts(line, withSuggestions)).length
  return (
    <>
      <h2>{t('paneDocTitle', { number: offer.number })}</h2>
      <p className="sub">{t('paneDocSub')}</p>
      <UnpaidInvoices world={world} customerId={offer.customerId} />
      <MarginBlock margin={marginOf(lines, withSuggestions)} sub={t('marginAll', { n })} />
      <p className="small muted">{t('clickRow')}</p>
    </>
  )
}

function UnpaidInvoices({ world, customerId }: { readonly world: World; readonly customerId: string }) {
  const t = useWords(offerEditorWords)
  const format = useFormat()
  const customer = world.customers.get(customerId)
  const { count, grossCents, daysOverdue } = unpaidInvoicesOf(world, customerId)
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
          sum: format.money(grossCents),
          days: daysOverdue,
          avg: customer.paymentDays ?? '',
        })}
      </p>
    </Notice>
  )
}
