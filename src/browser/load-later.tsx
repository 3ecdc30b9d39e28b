import { CatchBoundary, type ErrorRouteComponent } from '@tanstack/react-router'
import { type ComponentType, lazy, useState } from 'react'
import { fetchCode } from './fetch-code'

/** A component whose code is fetched apart. */
export interface LaterComponent<Props> {
  readonly fetch: () => Promise<unknown>
  readonly component: () => ComponentType<Props>
  readonly isHere: () => boolean
  /** After a failure: the next one to show it asks for the code again. */
  readonly renew: () => void
}

/**
 * `lazy` alone would begin with its placeholder even when the code is here, and React keeps one up for a third of a
 * second. This one shows at once whatever has been fetched before.
 */
export function loadLater<Name extends string, Props extends object>(
  load: () => Promise<Readonly<Record<Name, ComponentType<Props>>>>,
  name: Name,
): LaterComponent<Props> {
  let ready: ComponentType<Props> | undefined
  const fetch = async () => {
    ready = (await fetchCode(load))[name]
    return { default: ready }
  }
  const begin = (): ComponentType<Props> => lazy(fetch)
  let awaited = begin()
  return {
    fetch,
    component: () => ready ?? awaited,
    isHere: () => ready !== undefined,
    renew: () => {
      awaited = begin()
    },
  }
}

interface LaterProps<Props> {
  readonly of: LaterComponent<Props>
  readonly props: Props
  /** Stands in its place when it fails; everything around it stays. */
  readonly failed: ErrorRouteComponent
}

/** Shows such a component, within a `Suspense`. */
export const Later = <Props extends object>({ of, props, failed }: LaterProps<Props>) => (
  <CatchBoundary getResetKey={() => ''} errorComponent={failed} onCatch={of.renew}>
    <Fetched of={of} props={props} />
  </CatchBoundary>
)

function Fetched<Props extends object>({ of, props }: Omit<LaterProps<Props>, 'failed'>) {
  // Kept while it is in view: another component, even of the same code, would begin anew.
  const [Shown] = useState(of.component)
  return <Shown {...props} />
}
