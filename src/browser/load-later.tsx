import { type ComponentType, lazy, useState } from 'react'

/** A component whose code is fetched apart. */
export interface LaterComponent<Props> {
  readonly fetch: () => Promise<unknown>
  readonly component: () => ComponentType<Props>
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
    ready = (await load())[name]
    return { default: ready }
  }
  const Lazy: ComponentType<Props> = lazy(fetch)
  return { fetch, component: () => ready ?? Lazy }
}

/** Shows such a component, within a `Suspense`. */
export function Later<Props extends object>({
  of,
  props,
}: {
  readonly of: LaterComponent<Props>
  readonly props: Props
}) {
  // Kept while it is in view: another component, even of the same code, would begin anew.
  const [Shown] = useState(of.component)
  return <Shown {...props} />
}
