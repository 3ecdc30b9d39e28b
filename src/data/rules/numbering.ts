import { documentNumber, numberingFor } from '../records/history'
import type { TransactionContext } from '../store/transaction'
import { stampDate } from '../values/dates'

/** The next number of a series. It counts as used, so that a series has no gaps and no repeats. */
export function takeNumber(ctx: TransactionContext, series: 'offer' | 'invoice') {
  const { workspace } = ctx.world
  const numbering = numberingFor(workspace.numbering[series], stampDate(ctx.now))
  ctx.setWorkspace({
    ...workspace,
    numbering: { ...workspace.numbering, [series]: { ...numbering, next: numbering.next + 1 } },
  })
  return { number: documentNumber(numbering), year: numbering.year, running: numbering.next }
}
