import type { ReactNode } from 'react'
import { useKitWords } from '../i18n/use-words'
import type { Light } from '../light'
import type { Props } from '../props'

type Step = Props<{ s?: Light; label: ReactNode; current?: boolean }>

/** The steps of a path, with the one that is reached now. */
export function StepTrail({ steps, label }: Props<{ steps: readonly Step[]; label?: string }>) {
  const t = useKitWords()
  return (
    <ol className="trail" aria-label={label ?? t('steps')}>
      {steps.map(({ s, label, current }, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the steps of a path keep their places
        <li key={place} data-s={s} aria-current={current ? 'step' : undefined}>
          {label}
        </li>
      ))}
    </ol>
  )
}
