import { Button, useOverlay, useWords } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import type { Invoice } from '../../data/records/invoices'
import type { World } from '../../data/records/world'
import type { InvoiceStep } from '../../data/views/invoices/invoice-desk'
import { missingForIssue } from '../../data/views/invoices/invoices'
import { invoiceSums } from '../../data/views/sums'
import { invoiceScreenWords } from './invoice-screen.i18n'

interface HeadActionsProps {
  readonly world: World
  readonly invoice: Invoice
  readonly steps: readonly InvoiceStep[]
}

/** What comes next for the invoice on the sheet. Each step is looked at in a dialog first. */
export function HeadActions({ world, invoice, steps }: HeadActionsProps) {
  const { t, format } = useTexts(invoiceScreenWords)
  const { open } = useOverlay()
  const payload = { invoiceId: invoice.id }
  return (
    <>
      {steps.includes('cancel') && <Button onClick={() => open('ov-storno', payload)}>{t('cancelInvoice')}</Button>}
      {steps.includes('send') && (
        <Button kind="primary" icon="send" onClick={() => open('ov-send-invoice', payload)}>
          {t('sendPreview')}
        </Button>
      )}
      {steps.includes('issue') && (
        <Button
          kind="primary"
          icon="stamp"
          disabled={missingForIssue(invoice).length > 0}
          onClick={() => open('ov-issue', payload)}
        >
          {t('issue', { gross: format.money(invoiceSums(world, invoice).grossCents) })}
        </Button>
      )}
    </>
  )
}

interface CreateDraftButtonProps {
  readonly disabled?: boolean
  readonly onClick: () => void
}

export function CreateDraftButton(props: CreateDraftButtonProps) {
  const t = useWords(invoiceScreenWords)
  return (
    <Button kind="primary" icon="plus" {...props}>
      {t('createDraft')}
    </Button>
  )
}
