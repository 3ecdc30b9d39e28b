import type { WhyPayload } from '@kavold/ui'
import type { Format } from '../../blocks/format'
import type { TuviMessage } from '../../data/records/assistant'
import type { World } from '../../data/records/world'
import type { MessageTranslator } from '../messages.i18n'

/** What the overlay behind "Why am I getting this?" says. */
export type WhyData = Omit<WhyPayload, 's'>

/** Why a message came: the standing order behind it, the rule, and the records that it was read from. */
export function whyData(
  { orders, people }: World,
  { order: orderId, kind }: TuviMessage,
  own: Pick<WhyData, 'title' | 'rule' | 'src'>,
  t: MessageTranslator,
  format: Format,
): WhyData {
  const order = orders.get(orderId)
  return {
    ...own,
    head: t('whyHead'),
    sub: t('whySub'),
    since: order && t('whySince', { date: format.date(order.since, 'numeric'), name: people.get(order.by)?.name }),
    next: t(`whyNext_${kind}`),
  }
}
