import { StampImprint } from '@kavold/ui'
import type { ReactNode } from 'react'
import { useTexts } from '../blocks/format'
import type { Confirmation } from '../data/records/offers'
import { stampDate } from '../data/values/dates'
import { meansWord } from './evidence'
import { evidenceWords } from './evidence.i18n'

interface ConfirmationStampProps {
  readonly confirmation: Confirmation
  /** Who confirmed, with or without the customer. */
  readonly name: ReactNode
  /** What was confirmed, and its checksum. */
  readonly code: ReactNode
  readonly landing?: boolean
}

/** The proof that a client confirmed an offer. */
export function ConfirmationStamp({ confirmation, name, code, landing }: ConfirmationStampProps) {
  const { t, format } = useTexts(evidenceWords)
  const { at, evidenceClass, means } = confirmation
  return (
    <StampImprint
      seal={t('sealConfirmed')}
      name={name}
      detail={t('stampLine', {
        date: format.date(stampDate(at), 'numeric'),
        time: format.time(at),
        class: evidenceClass,
        means: meansWord(t, means),
      })}
      code={code}
      landing={landing}
    />
  )
}
