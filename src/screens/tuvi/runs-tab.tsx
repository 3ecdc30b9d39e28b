import { useWords } from '@kavold/ui'
import { useEffect, useRef } from 'react'
import type { TuviRun } from '../../data/records/assistant'
import { tuviPageWords } from '../../tuvi/page.i18n'
import { RunList } from '../../tuvi/runs/run-list'
import { RunSlip } from '../../tuvi/runs/run-slip'
import type { ReceiptStep } from '../../tuvi/runs/step-receipt'

interface RunsTabProps {
  readonly runs: readonly TuviRun[]
  readonly run: TuviRun | undefined
  readonly isOpen: boolean
  readonly onSelect: (id: string) => void
  readonly shownReceipt: ReceiptStep | undefined
  readonly onReceipt: (step: ReceiptStep) => void
}

/** The slip of a commission, beside the list of all. */
export function RunsTab({ runs, run, isOpen, onSelect, shownReceipt, onReceipt }: RunsTabProps) {
  const t = useWords(tuviPageWords)
  const slip = useChosenInView(isOpen ? run?.id : undefined)
  return (
    <div className="cols wide-left runs">
      <div ref={slip} className="run-slip">
        {run ? (
          <RunSlip key={run.id} run={run} shownReceipt={shownReceipt} onReceipt={onReceipt} />
        ) : (
          <p className="small muted">{t('runsNone')}</p>
        )}
      </div>
      <RunList runs={runs} selected={run?.id ?? ''} onSelect={onSelect} />
    </div>
  )
}

/** Where the list lies under the slip, or the slip far down, a choice brings the slip into view. */
function useChosenInView(id: string | undefined) {
  const slip = useRef<HTMLDivElement>(null)
  const shown = useRef(id)
  useEffect(() => {
    if (id === shown.current) return
    shown.current = id
    const top = slip.current?.getBoundingClientRect().top ?? 0
    if (id !== undefined && (top < 0 || top > innerHeight / 2)) slip.current?.scrollIntoView({ block: 'start' })
  }, [id])
  return slip
}
