/*
 * Draws three panels of plain words that take no props and read nothing from the world, so they
 * change only with the words.
 */
import { EffectList, KeyValueRows, Panel, useWords } from '@kavold/ui'
import { checkAidWords } from './check-aid.i18n'

/**
 * Each row's text has the key of its term with Text added, so a new row needs two words.
 */
export function ModelsPanel() {
  const t = useWords(checkAidWords)
  return (
    <Panel title={t('modelsTitle')}>
      <KeyValueRows
        rows={[
          { dt: t('modelCheck'), dd: t('modelCheckText') },
          { dt: t('modelLang'), dd: t('modelLangText') },
          { dt: t('modelOcr'), dd: t('modelOcrText') },
          { dt: t('modelSpeech'), dd: t('modelSpeechText') },
          { dt: t('modelChange'), dd: t('modelChangeText') },
        ]}
      />
    </Panel>
  )
}

/** What no model gets to see. */
export function NeverPanel() {
  // The list is const so that its keys stay literal types; as plain strings they would no longer
  // be known word keys to t.
  const t = useWords(checkAidWords)
  return (
    <Panel title={t('neverTitle')}>
      <p className="small muted">{t('neverNote')}</p>
      <EffectList
        items={(['never1', 'never2', 'never3', 'never4'] as const).map((key) => ({ icon: 'lock', text: t(key) }))}
      />
    </Panel>
  )
}

export function EvaluationPanel() {
  const t = useWords(checkAidWords)
  return (
    <Panel title={t('ratingsTitle')}>
      <p className="small">{t('ratingsText')}</p>
    </Panel>
  )
}
