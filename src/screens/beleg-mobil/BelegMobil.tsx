/*
 * Leads a person through the waiting receipts on a phone, one at a time. The id in the address
 * picks the receipt, and the main button confirms it with a category. After that a notice takes
 * its place until the person goes on to the next. The list of waiting receipts comes from the
 * world, while the last confirmed receipt and the picked category are local state.
 */
import { Button, Notice, useWords } from '@kavold/ui'
import { useEffect, useRef, useState } from 'react'
import { useTexts } from '../../blocks/format'
import { useSearchId } from '../../browser/selection'
import { useRun, useWorld } from '../../data/react'
import { type DocumentedReceipt, waitingReceipts } from '../../data/views/receipts/lists'
import { categoryName } from '../../receipts/receipt-texts'
import { receiptsWords } from '../../receipts/receipts.i18n'
import { FieldShell } from '../../shell/field-shell'
import { FiledNotice, type FiledReceipt } from './filed-notice'
import { PhotoButton } from './photo-button'
import { PhotoQueue } from './photo-queue'
import { receiptPhoneWords } from './receipt-phone.i18n'
import { WaitingReceipt } from './waiting-receipt'

/** Receipts for somebody on site: photograph one, and confirm what was read of the last ones. */
export default function BelegMobil() {
  const t = useWords(receiptPhoneWords)
  const world = useWorld()
  const id = useSearchId('')
  useTopOfChoice(id)
  const waiting = waitingReceipts(world)
  // An id that is missing or no longer waiting falls back to the first receipt. With a and b
  // waiting, the id b shows b, and an unknown id shows a. With none waiting this is undefined.
  const receipt = waiting.find((one) => one.id === id) ?? waiting[0]
  // Keeps the receipt itself and not just its id, because the waiting list no longer has it after
  // it was confirmed.
  const [confirmed, setFiled] = useState<FiledReceipt>()
  // Taken back, it waits again.
  const filed = waiting.some((one) => one.id === confirmed?.receipt.id) ? undefined : confirmed
  // No effect has to clear the choice. If it was made for receipt a, it reads as empty while b is
  // shown and counts again when a returns.
  const [choice, choose] = useState({ receiptId: '', category: '' })
  // A choice belongs to its receipt: the next one begins without.
  const chosen = choice.receiptId === receipt?.id ? choice.category : ''
  // This needs `||`, because an unmade choice is empty and not undefined, and `??` would let it
  // hide the suggestion.
  const category = chosen || receipt?.categorySuggestion?.category

  // The notice goes first: while it is shown, `receipt` is already the next one, and confirming
  // that unseen has to be impossible.
  const primary = () => {
    if (filed) return <NextButton isLast={!receipt} onNext={() => setFiled(undefined)} />
    if (!receipt) return <PhotoButton primary>{t('photo')}</PhotoButton>
    return <ConfirmReceipt receipt={receipt} category={category} onFiled={setFiled} />
  }
  // useOrigin is a hook, so it has to run on every render; the condition therefore sits in its
  // argument and not around the call.
  return (
    <FieldShell
      appbar={{
        title: t('title'),
        sub: useOrigin(filed ? undefined : receipt),
        back: { to: '/heute-mobil', label: t('back') },
      }}
      primary={primary()}
    >
      {/* Who came to photograph a receipt finds the camera before one that waits. */}
      {(filed || receipt) && <PhotoButton>{t('photoAnother')}</PhotoButton>}
      <PhotoQueue />
      {filed ? (
        <FiledNotice filed={filed} world={world} />
      ) : receipt ? (
        <WaitingReceipt
          key={receipt.id}
          receipt={receipt}
          world={world}
          category={chosen}
          onCategory={(next) => choose({ receiptId: receipt.id, category: next })}
        />
      ) : (
        <Notice quiet s="none" title={t('emptyHead')}>
          <p>{t('emptyText')}</p>
        </Notice>
      )}
    </FieldShell>
  )
}

/** A receipt that was chosen at the foot of another one begins at its top. */
function useTopOfChoice(id: string) {
  // Starts with the first id, so opening the screen neither scrolls nor takes the focus. Only a
  // later change of id does.
  const shown = useRef(id)
  useEffect(() => {
    if (shown.current === id) return
    shown.current = id
    const main = document.getElementById('main')
    main?.scrollTo(0, 0)
    // Without preventScroll the browser could scroll again to bring the focused element into view.
    main?.focus({ preventScroll: true })
  }, [id])
}

/**
 * Maps the source of a document to its text key, so `mail` gives `subMail`. A new source needs an
 * entry here.
 */
const origins = { photo: 'subPhoto', mail: 'subMail', manual: 'subManual' } as const

/** How the shown receipt came in. */
function useOrigin(receipt: DocumentedReceipt | undefined): string {
  const { t, format } = useTexts(receiptPhoneWords)
  if (!receipt) return t('subEmpty')
  const { source, receivedOn } = receipt.document
  return t(origins[source], { date: format.date(receivedOn) })
}

interface ConfirmReceiptProps {
  readonly receipt: DocumentedReceipt
  readonly category: string | undefined
  readonly onFiled: (filed: FiledReceipt) => void
}

function ConfirmReceipt({ receipt, category, onFiled }: ConfirmReceiptProps) {
  const { t, format } = useTexts(receiptPhoneWords)
  const said = useWords(receiptsWords)
  const world = useWorld()
  const run = useRun()
  // The receipt and category are those of the render in which the button was pressed, so the
  // notice shows what was confirmed even if the world changes during the wait. A falsy result
  // leaves the receipt on screen.
  const confirm = async () => {
    if (!category) return
    const confirmed = await run(({ commands }) => commands.receipts.confirm(receipt.id, { category }), {
      say: said('confirmedSaid', { supplier: receipt.supplier, category: categoryName(world, format, category) }),
    })
    if (confirmed) onFiled({ receipt, category })
  }
  return (
    <>
      <p className="small">
        {category ? said('checkCategory', { name: categoryName(world, format, category) }) : t('chooseCategory')}
      </p>
      <Button kind="primary" block icon="check" disabled={!category} onClick={confirm}>
        {t('confirm')}
      </Button>
    </>
  )
}

/**
 * After the last receipt there is nothing to move on to, so the button leads back and onNext isn't
 * called.
 */
function NextButton({ isLast, onNext }: { readonly isLast: boolean; readonly onNext: () => void }) {
  const t = useWords(receiptPhoneWords)
  return isLast ? (
    <Button kind="primary" block to="/heute-mobil">
      {t('back')}
    </Button>
  ) : (
    <Button kind="primary" block onClick={onNext}>
      {t('next')}
    </Button>
  )
}
