import { Button } from '@kavold/ui'
import { type ReactNode, useState } from 'react'
import { createPortal, flushSync } from 'react-dom'
import { printPage } from '../browser/print'
import './print-sheet.css'

interface PrintSheetProps {
  /** On the button. */
  readonly label: string
  readonly sm?: boolean
  /** The sheet, which the screen itself doesn't show. */
  readonly children: ReactNode
}

/** Prints a document that isn't on the screen. A page that holds one prints nothing else. */
export function PrintSheet({ label, sm, children }: PrintSheetProps) {
  const [isPrinting, setPrinting] = useState(false)
  const print = () => {
    // The browser prints what stands on the page at this moment.
    flushSync(() => setPrinting(true))
    window.addEventListener('afterprint', () => setPrinting(false), { once: true })
    printPage()
  }
  return (
    <>
      <Button sm={sm} icon="download" onClick={print}>
        {label}
      </Button>
      {isPrinting && createPortal(<div className="print-sheet">{children}</div>, document.body)}
    </>
  )
}
