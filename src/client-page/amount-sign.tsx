import { Sign } from '@kavold/ui'
import { useTexts } from '../blocks/format'
import type { Totals } from '../data/records/figures'
import { clientPageWords } from './client-page.i18n'

interface AmountSignProps {
  readonly totals: Totals
  /** The document shows no VAT. */
  readonly withoutVat: boolean
}

/** What the client is asked to agree to or to pay. */
export function AmountSign({ totals, withoutVat }: AmountSignProps) {
  const { t, format } = useTexts(clientPageWords)
  const by = withoutVat ? t('amountBySmall') : t('amountBy', { vat: format.money(totals.vatCents) })
  return <Sign sm amount s="none" word={format.money(totals.grossCents)} by={by} />
}
