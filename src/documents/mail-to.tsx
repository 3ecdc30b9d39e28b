import { useOverlay, useWords } from '@kavold/ui'
import type { Recipient } from '../data/records/customers'
import { mailToWords } from './mail-to.i18n'

interface MailToProps {
  readonly recipient: Recipient
  /** Where an address can be added, if the recipient is a customer. */
  readonly customerId?: string | undefined
}

/** Where a mail goes. In place of a missing address it leads to the customer, and from there back to the preview. */
export function MailTo({ recipient: { email }, customerId }: MailToProps) {
  const t = useWords(mailToWords)
  const { openAbove } = useOverlay()
  if (email !== '') return t('to', { address: email })
  return (
    <>
      {t('toNobody')}{' '}
      {customerId !== undefined && (
        <button type="button" className="linkbtn" onClick={() => openAbove('ov-kunde-details', { customerId })}>
          {t('addAddress')}
        </button>
      )}
    </>
  )
}
