/*
 * Renders the key to the four status lights, pairing each light code with its translated word; it
 * takes no props and keeps no state.
 */
import { Legend, useWords } from '@kavold/ui'
import { paymentsWords } from '../../bank/payments.i18n'

/** What the lights of the account say. */
export function LinesLegend() {
  const t = useWords(paymentsWords)
  return (
    <Legend
      label={t('legendLabel')}
      items={[
        { s: 'ok', word: t('legendOk') },
        { s: 'sug', word: t('legendSug') },
        { s: 'unk', word: t('legendUnk') },
        { s: 'stop', word: t('legendStop') },
      ]}
    />
  )
}
