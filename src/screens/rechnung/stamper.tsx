import { useWords } from '@kavold/ui'
import type { World } from '../../data/records/world'
import { useFormat } from '../../view/format'
import { invoiceScreenWords } from './invoice-screen.i18n'

/** Who stamps for the firm. */
export function Stamper({ world: { people, workspace } }: { readonly world: World }) {
  const t = useWords(invoiceScreenWords)
  const format = useFormat()
  const owner = people.get(workspace.ownerId)
  return <p className="small muted">{t('stampsBy', { name: owner?.name, role: owner && format.text(owner.title) })}</p>
}
