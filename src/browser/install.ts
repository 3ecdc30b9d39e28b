import { useSyncExternalStore } from 'react'
import { isNativeShell } from './native-shell'

interface AppInstallState {
  /** The app runs in a window of its own. */
  readonly standalone: boolean
  /** The browser offers to install it. */
  readonly canInstall: boolean
  /** A new version is installed and waits to take over. */
  readonly updateReady: boolean
  /** Whether the app opens without a network; null when this browser can't tell. */
  readonly offlineReady: boolean | null
}

/** The browser's offer to install the app. It can be taken once. */
interface InstallPrompt extends Event {
  prompt(): Promise<unknown>
  readonly userChoice: Promise<{ readonly outcome: string }>
}

const isInstallPrompt = (event: Event): event is InstallPrompt => 'prompt' in event && 'userChoice' in event

const updateCheckMs = 3_600_000

interface InstallOptions {
  readonly window: Window
  readonly navigator: Navigator
  /** Whether to register the service worker. */
  readonly enabled: boolean
  /** The path under which its script lies and that it serves. */
  readonly base: string
}

/** Follows the life of the service worker and holds the install prompt until the person asks for it. */
export function createInstallController({ window, navigator, enabled, base }: InstallOptions) {
  const display = window.matchMedia('(display-mode: standalone)')
  const isStandalone = () => display.matches || ('standalone' in navigator && navigator.standalone === true)

  let state: AppInstallState = {
    standalone: isStandalone(),
    canInstall: false,
    updateReady: false,
    offlineReady: null,
  }
  const listeners = new Set<() => void>()
  let started = false
  let prompt: InstallPrompt | undefined
  let registration: ServiceWorkerRegistration | undefined
  let reloadWanted = false

  function merge(change: Partial<AppInstallState>) {
    const next = { ...state, ...change }
    if (
      next.standalone === state.standalone &&
      next.canInstall === state.canInstall &&
      next.updateReady === state.updateReady &&
      next.offlineReady === state.offlineReady
    ) {
      return
    }
    state = next
    for (const listener of listeners) listener()
  }

  const controlled = () => navigator.serviceWorker.controller !== null

  function watch(worker: ServiceWorker) {
    worker.addEventListener('statechange', () => {
      if (worker.state === 'installed' && controlled()) merge({ updateReady: true })
      if (worker.state === 'activated') merge({ offlineReady: true })
      if (worker.state === 'redundant' && state.offlineReady !== true) merge({ offlineReady: false })
    })
  }

  async function register() {
    let found: ServiceWorkerRegistration
    try {
      found = await navigator.serviceWorker.register(`${base}sw.js`, { scope: base })
    } catch {
      if (!navigator.onLine) merge({ offlineReady: false })
      return
    }
    if (found === registration) return
    registration = found
    const { active, waiting, installing } = found
    if (active) merge({ offlineReady: true })
    if (waiting && controlled()) merge({ updateReady: true })
    if (installing) {
      if (!active) merge({ offlineReady: false })
      watch(installing)
    }
    found.addEventListener('updatefound', () => {
      if (found.installing) watch(found.installing)
    })
  }

  /** Looks for a new version. Where the network was lost before the first one was kept, it is asked for once more. */
  function checkForUpdate() {
    if (registration?.active || registration?.waiting) void registration.update().catch(() => {})
    else if (!registration?.installing) void register()
  }

  function followWorker() {
    void register()
    navigator.serviceWorker.addEventListener('controllerchange', () => {
      if (reloadWanted) window.location.reload()
    })
    window.addEventListener('online', checkForUpdate)
    window.document.addEventListener('visibilitychange', () => {
      if (window.document.visibilityState === 'visible') checkForUpdate()
    })
    window.setInterval(checkForUpdate, updateCheckMs)
  }

  return {
    subscribe(listener: () => void) {
      listeners.add(listener)
      return () => {
        listeners.delete(listener)
      }
    },

    getState: () => state,

    start() {
      if (started) return
      started = true
      window.addEventListener('beforeinstallprompt', (event) => {
        if (!isInstallPrompt(event)) return
        event.preventDefault()
        prompt = event
        merge({ canInstall: true })
      })
      window.addEventListener('appinstalled', () => {
        prompt = undefined
        merge({ canInstall: false, standalone: true })
      })
      display.addEventListener('change', () => merge({ standalone: isStandalone() }))
      if (enabled && 'serviceWorker' in navigator) followWorker()
    },

    async install(): Promise<string> {
      if (!prompt) return 'unavailable'
      const held = prompt
      prompt = undefined
      merge({ canInstall: false })
      await held.prompt()
      return (await held.userChoice).outcome
    },

    /** Lets the new version take over and loads the page anew. Another tab may have let it in already. */
    applyUpdate() {
      if (registration?.waiting) {
        reloadWanted = true
        registration.waiting.postMessage({ type: 'SKIP_WAITING' })
      } else if (state.updateReady) {
        window.location.reload()
      }
    },

    checkForUpdate,
  }
}

type InstallController = ReturnType<typeof createInstallController>

let controller: InstallController | undefined

/** The page's one controller. The development server has no service worker. */
export const installController = (): InstallController => {
  controller ??= createInstallController({
    window,
    navigator,
    enabled: import.meta.env.PROD && !isNativeShell(),
    base: '/',
  })
  return controller
}

export function useAppInstall() {
  const { subscribe, getState, install, applyUpdate } = installController()
  return { ...useSyncExternalStore(subscribe, getState), install, applyUpdate }
}
