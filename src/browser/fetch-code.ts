import { useEffect, useEffectEvent } from 'react'

type Load<Module> = () => Promise<Module>

const fetched = new WeakSet<Load<unknown>>()

/** A page that still comes in has its host, and one that the worker serves has its files on the device. */
const isServed = (): boolean => document.readyState !== 'complete' || Boolean(navigator.serviceWorker?.controller)

/** `silent`: no answer in time. On a slow network that is no loss, as the question stands in line behind files. */
type HostState = 'here' | 'silent' | 'lost'

let asking: Promise<HostState> | undefined

/** Whether the host answers. What the browser says of the network may be wrong, or true a moment too early. */
function askHost(): Promise<HostState> {
  asking ??= fetch('/favicon.svg', { method: 'HEAD', cache: 'no-store', signal: AbortSignal.timeout(10_000) })
    .then(
      () => 'here' as const,
      (error) => (error instanceof TypeError ? 'lost' : 'silent'),
    )
    .finally(() => {
      asking = undefined
    })
  return asking
}

/**
 * Imports code. Firefox and Safari remember a file that failed, and don't ask for it again before the page is loaded
 * anew: so none is asked for in vain.
 */
export async function fetchCode<Module>(load: Load<Module>): Promise<Module> {
  if (!fetched.has(load) && !isServed() && (await askHost()) === 'lost') throw new Error('Code is out of reach')
  const module = await load()
  fetched.add(load)
  return module
}

/** For the notice in place of what couldn't be fetched: tries again by itself as soon as a lost host answers. */
export function useHostBack(tryAgain: () => void): void {
  const goOn = useEffectEvent(tryAgain)
  useEffect(() => {
    let isShown = true
    const wait = async () => {
      if ((await askHost()) === 'here') return
      do await new Promise((resolve) => setTimeout(resolve, 1500))
      while (isShown && (await askHost()) !== 'here')
      if (isShown) goOn()
    }
    void wait()
    return () => {
      isShown = false
    }
  }, [])
}
