import { useToast, useWords } from '@kavold/ui'
import { useGo } from '../../browser/links'
import { useRepository, useRun } from '../../data/react'
import { navCounts } from '../../data/views/day/nav-counts'
import { findOpenRun } from '../../data/views/tuvi/assistant'
import { detectCommission } from '../../data/views/tuvi/questions'
import { tuviPageWords } from '../../tuvi/page.i18n'
import { useAsk } from '../../tuvi/use-ask'
import type { OnAsk } from '../../tuvi/use-ask-field'

/** A commission that was just asked for. Asked for again, it is another one. */
export interface CalledRun {
  readonly id: string
}

/** What the person writes to the assistant is a question, or work for it: preparing the close of the month. */
export function useCommissions(onRun: (run: CalledRun) => void) {
  const t = useWords(tuviPageWords)
  const { store } = useRepository()
  const go = useGo()
  const run = useRun()
  const toast = useToast()
  const { asked, setAsked, pending, ask } = useAsk()

  const showRun = (id: string) => {
    setAsked(undefined)
    onRun({ id })
    go({ to: '/tuvi', search: { tab: 'runs', id } })
  }

  const prepareMonth = async () => {
    const world = store.get()
    const { monthId } = navCounts(world)
    // The question then answers that no month is open.
    if (monthId === null) return ask(t('ideaMonth', { month: '' }))
    const open = findOpenRun(world, 'monthPrepare', monthId)
    if (open) {
      toast(t('runExists', { number: open.id }))
      return showRun(open.id)
    }
    const given = await run(({ commands }) => commands.tuvi.giveRun('monthPrepare', monthId), { say: t('runStarted') })
    if (given) showRun(given.id)
  }

  const askOrCommission: OnAsk = (text, references) => {
    if (references.length === 0 && detectCommission(text)) void prepareMonth()
    else ask(text, references)
  }

  return { asked, setAsked, pending, askOrCommission, prepareMonth }
}
