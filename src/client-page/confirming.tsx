import { HoldButton, useWords } from '@kavold/ui'
import { useTexts } from '../blocks/format'
import { createKept, useKept } from '../blocks/kept'
import { TextField } from '../blocks/text-field'
import { type Start, useStamp, useWorld } from '../data/react'
import { tidy } from '../data/values/tidy'
import type { ClientOffer } from '../data/views/offers/client-offers'
import { clientPageWords } from './client-page.i18n'

const keptName = createKept<string | undefined>(undefined)

/** A client types a name and stamps. The command gets the name, or the known one where the field is blank. */
export function useConfirming<T>(offerId: string, knownName: string, command: (name: string) => Start<T>) {
  const t = useWords(clientPageWords)
  const firm = useWorld((world) => world.workspace.name)
  const { isStamped, landing, stamp } = useStamp()
  const [name = knownName, changeName] = useKept(keptName, offerId)
  const signer = tidy(name) || knownName
  return {
    name,
    setName: (typed: string) => changeName(() => typed),
    signer,
    /** A stamp without a name would prove nothing, and one is enough. */
    canStamp: !isStamped && signer !== '',
    landing,
    stamp: () => stamp(command(signer), { say: t('confirmedSaid', { firm }) }),
  }
}

export type Confirming = ReturnType<typeof useConfirming>

export function ClientNameField({ confirming }: { readonly confirming: Confirming }) {
  const t = useWords(clientPageWords)
  return (
    <TextField
      label={t('nameLabel')}
      type="text"
      autoComplete="name"
      value={confirming.name}
      onChange={confirming.setName}
    />
  )
}

interface ConfirmButtonProps {
  readonly confirming: Confirming
  readonly figures: ClientOffer
  /** Says how to stamp, after a plain click. */
  readonly hint?: string
}

/** The client's stamp, with the amount that it binds them to. */
export function ConfirmButton({ confirming, figures: { lines, totals }, hint }: ConfirmButtonProps) {
  const { t, format } = useTexts(clientPageWords)
  const gross = format.money(totals.grossCents)
  const hasLines = lines.length > 0
  return (
    <HoldButton icon="pen" block hint={hint} disabled={!confirming.canStamp || !hasLines} onStamp={confirming.stamp}>
      {hasLines ? t('hold', { gross }) : t('chooseFirst')}
    </HoldButton>
  )
}
