import { useWords } from '@kavold/ui'
import type { ReactNode } from 'react'
import { clientPageWords } from '../client-page/client-page.i18n'
import { useWorld } from '../data/react'
import { PublicShell } from './public-shell'

interface ClientShellProps {
  readonly title: string
  readonly lead?: string
  /** The page asks for a binding decision. */
  readonly decision?: boolean
  readonly wide?: boolean
  readonly children: ReactNode
}

/** The page of a document that the firm sent to a client. */
export function ClientShell(page: ClientShellProps) {
  const t = useWords(clientPageWords)
  const { name: firm, firm: address } = useWorld((world) => world.workspace)
  const { place } = address
  return <PublicShell {...page} from={t('from', { firm, place })} foot={[t('foot', { firm, place }), t('footLegal')]} />
}
