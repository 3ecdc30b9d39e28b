import { useWords } from '@kavold/ui'
import { useEffect, useRef } from 'react'
import type { TuviRun } from '../../data/records/assistant'
import { tuviPageWords } from '../../tuvi/page.i18n'
import { RunList } from '../../tuvi/runs/run-list'
import { RunSlip } from '../../tuvi/runs/run-slip'
import type { ReceiptStep } from '../../tuvi/runs/step-receipt'
import type { CalledRun } from './use-commissions'

interface RunsTabProps {
  readonly runs: readonly TuviRun[]
  readonly run: TuviRun | undefined
  readonly isOpen: boolean
  readonly called: CalledRun | undefined
  readonly onSelect: (id: string) => void
  readonly shownReceipt: ReceiptStep | undefined
  readonly onReceipt: (step: ReceiptStep) => void
}

/** The slip of a commission, beside the list of all. */
export function RunsTab({ runs, run, isOpen, called, onSelect, shownReceipt, onReceipt }: RunsTabProps) {
  const t = useWords(tuviPageWords)
  const slip = useCalledInView(isOpen ? run?.id : undefined, called)
  const choose = (id: string) => {
    onSelect(id)
    // Without room the list lies under the slip.
    const { top = 0 } = slip.current?.getBoundingClientRect() ?? {}
    if (top < 0) slip.current?.scrollIntoView({ block: 'start' })
  }
  return (
    <div className="cols wide-left runs">
      <div ref={slip} tabIndex={-1}>
        {run ? (
          <RunSlip key={run.id} run={run} shownReceipt={shownReceipt} onReceipt={onReceipt} />
        ) : (
          runs.length === 0 && <p className="small muted">{t('runsNone')}</p>
        )}
      </div>
      <RunList runs={runs} selected={run?.id ?? ''} onSelect={choose} />
    </div>
  )
}

/** Goes on at the slip, brought to the top, when its commission was just asked for: it may have a question. */
function useCalledInView(id: string | undefined, called: CalledRun | undefined) {
  const slip = useRef<HTMLDivElement>(null)
  const shown = useRef(called)
  useEffect(() => {
    if (called === shown.current || called?.id !== id) return
    shown.current = called
    // A screen that has just been opened goes to its top first.
    requestAnimationFrame(() => {
      slip.current?.scrollIntoView({ block: 'start' })
      slip.current?.focus({ preventScroll: true })
    })
  }, [id, called])
  return slip
}
