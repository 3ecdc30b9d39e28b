import { Sign, useWords } from '@kavold/ui'
import { useFormat } from '../blocks/format'
import type { Totals } from '../data/records/figures'
import { clientPageWords } from './client-page.i18n'

interface AmountSignProps {
  readonly totals: Totals
  /** The document shows no VAT. */
  readonly withoutVat: boolean
}

/** What the client is asked to agree to or to pay. */
export function AmountSign({ totals, withoutVat }: AmountSignProps) {
  const t = useWords(clientPageWords)
  const fmt = useFormat()
  const by = withoutVat ? t('amountBySmall') : t('amountBy', { vat: fmt.money(totals.vatCents) })
  return <Sign sm amount s="none" word={fmt.money(totals.grossCents)} by={by} />
}
