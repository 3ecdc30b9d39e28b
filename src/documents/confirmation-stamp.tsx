import { type Props, StampImprint } from '@kavold/ui'
import type { ReactNode } from 'react'
import { useTexts } from '../blocks/format'
import type { Confirmation } from '../data/records/offers'
import { stampDate } from '../data/values/dates'
import { meansWord } from './evidence'
import { evidenceWords } from './evidence.i18n'

type ConfirmationStampProps = Props<{
  confirmation: Confirmation
  /** Who confirmed, with or without the customer. */
  name: ReactNode
  /** What was confirmed, and its checksum. */
  code: ReactNode
  landing?: boolean
}>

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
