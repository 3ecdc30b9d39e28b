import type { ReactNode } from 'react'
import { classNames } from '../class-names'
import { useKitWords } from '../i18n/use-words'
import type { Light } from '../light'
import type { Props } from '../props'

type Step = Props<{ s?: Light; label: ReactNode; current?: boolean }>

type StepTrailProps = Props<{
  steps: readonly Step[]
  label?: string
  /** One step a line. */
  down?: boolean
}>

/** The steps of a path, with the one that is reached now. */
export function StepTrail({ steps, label, down }: StepTrailProps) {
  const t = useKitWords()
  return (
    <ol className={classNames('trail', down && 'down')} aria-label={label ?? t('steps')}>
      {steps.map(({ s, label, current }, place) => (
        <li key={place} data-s={s} aria-current={current ? 'step' : undefined}>
          {label}
        </li>
      ))}
    </ol>
  )
}
