import { Button, useWords } from '@kavold/ui'
import { useGo } from '../browser/links'
import { createKept, useKept } from './kept'
import './setup-steps.css'
import { setupStepsWords } from './setup-steps.i18n'

const keptProgress = createKept(false)

/** Whether a person has come past the first step of the set-up and not yet to the last. */
export const useSetupProgress = () => useKept(keptProgress)

/** The way through the set-up. */
export function SetupSteps({ current }: { readonly current: 1 | 2 }) {
  const t = useWords(setupStepsWords)
  return (
    <ol className="stepper" aria-label={t('stepsLabel')}>
      {([1, 2, 3] as const).map((step) => (
        <li key={step} {...(step === current && { className: 'is-on', 'aria-current': 'step' })}>
          {t(`step${step}`)}
        </li>
      ))}
    </ol>
  )
}

/** On the screen of the second step: the way on to the last. Nothing for whoever isn't setting up. */
export function SecondSetupStep() {
  const t = useWords(setupStepsWords)
  const go = useGo()
  const [isUnderway, setUnderway] = useSetupProgress()
  if (!isUnderway) return null
  const goOn = () => {
    setUnderway(() => false)
    go({ to: '/angebote' })
  }
  return (
    <div className="setup-on">
      <SetupSteps current={2} />
      <Button sm onClick={goOn}>
        {t('toOffer')}
      </Button>
    </div>
  )
}
