/*
 * Shows the first step of a free invoice: a notice with a choice among all customers. The choice
 * is kept by the pack passed in, which the screen also reads to enable its create button, so
 * choosing here is what unlocks it. Until then `chosen` is an empty id.
 */
import { Notice, useWords } from '@kavold/ui'
import { CustomerField } from '../../customers/customer-field'
import type { World } from '../../data/records/world'
import { invoiceScreenWords } from './invoice-screen.i18n'
import type { FreePack } from './use-packs'

interface FreeStartProps {
  readonly world: World
  readonly pack: FreePack
}

/** A free invoice begins with its customer. */
export function FreeStart({ world, pack: { customer, choose } }: FreeStartProps) {
  const t = useWords(invoiceScreenWords)
  return (
    <Notice quiet s="none" title={t('freeTitle')}>
      <p>{t('freeText')}</p>
      <div className="customer-field">
        <CustomerField
          label={t('chooseCustomer')}
          customers={[...world.customers.values()]}
          chosen={customer?.id ?? ''}
          onChoose={choose}
        />
      </div>
    </Notice>
  )
}
