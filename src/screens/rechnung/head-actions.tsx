/*
 * Offers the next steps of an invoice as buttons in the screen's head. The steps passed in decide
 * which buttons appear, and a button changes nothing itself: it opens the overlay for that step
 * with the invoice's id. Issuing is held back while the draft has gaps, which are listed beside
 * the button.
 */
import { Button, useOverlay, useWords } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { Missing } from '../../blocks/missing'
import type { Invoice } from '../../data/records/invoices'
import type { World } from '../../data/records/world'
import type { InvoiceStep } from '../../data/views/invoices/invoice-desk'
import { type DraftGap, draftGaps } from '../../data/views/invoices/invoices'
import { invoiceSums } from '../../data/views/sums'
import { invoiceScreenWords } from './invoice-screen.i18n'

interface HeadActionsProps {
  readonly world: World
  readonly invoice: Invoice
  readonly steps: readonly InvoiceStep[]
}

/**
 * Gives each gap the word to show for it; the `satisfies` clause turns a new kind of gap without a
 * word into a type error.
 */
const gapWords = {
  address: 'plateAddress',
  servicePeriod: 'platePeriod',
  lines: 'plateLines',
} as const satisfies Record<DraftGap, string>

/** What comes next for the invoice on the sheet. Each step is looked at in a dialog first. */
export function HeadActions({ world, invoice, steps }: HeadActionsProps) {
  const { t, format } = useTexts(invoiceScreenWords)
  const { open } = useOverlay()
  const payload = { invoiceId: invoice.id }
  // Gaps matter only for issuing, so they are not looked for otherwise. A draft lacking just its
  // address gives `['address']`: the `plateAddress` word is listed and the issue button is
  // disabled until the gap is gone.
  const gaps = steps.includes('issue') ? draftGaps(world, invoice) : []
  return (
    <>
      {steps.includes('cancel') && <Button onClick={() => open('ov-storno', payload)}>{t('cancelInvoice')}</Button>}
      {steps.includes('send') && (
        <Button kind="primary" icon="send" onClick={() => open('ov-send-invoice', payload)}>
          {t('sendPreview')}
        </Button>
      )}
      <Missing what={gaps.map((gap) => t(gapWords[gap]))} />
      {steps.includes('issue') && (
        <Button kind="primary" icon="stamp" disabled={gaps.length > 0} onClick={() => open('ov-issue', payload)}>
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
  // The props are spread last, so a caller's `disabled` and `onClick` reach the button as given.
  return (
    <Button kind="primary" icon="plus" {...props}>
      {t('createDraft')}
    </Button>
  )
}
