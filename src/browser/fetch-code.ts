import { useEffect } from 'react'
import { canReload } from './can-reload'

type Load<Module> = () => Promise<Module>

const fetched = new WeakSet<Load<unknown>>()

/** Some browsers call a machine offline that serves the app itself, or reaches it all the same. */
const answers = (): Promise<boolean> =>
  fetch('/favicon.svg', { method: 'HEAD', cache: 'no-store' }).then(
    () => true,
    () => false,
  )

/**
 * Imports code that the page doesn't begin with. Firefox and Safari remember a file that failed, and don't ask for it
 * again before the page is loaded anew: so none is asked for without a network.
 */
export async function fetchCode<Module>(load: Load<Module>): Promise<Module> {
  if (!fetched.has(load) && !canReload() && !(await answers())) throw new Error('Code is out of reach')
  const module = await load()
  fetched.add(load)
  return module
}

/** For the notice in place of what couldn't be fetched: it goes by itself once the network is back. */
export function useBackOnline(tryAgain: () => void): void {
  useEffect(() => {
    window.addEventListener('online', tryAgain)
    return () => window.removeEventListener('online', tryAgain)
  }, [tryAgain])
}
