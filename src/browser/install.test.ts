/*
 * Drives the install controller through a faked browser: a test sets the worker's states, sends
 * the events by hand, and checks `getState` or the calls the fakes received. Each test builds its
 * own browser, so none inherits state. Registering is asynchronous, so a test awaits `settled`
 * before it relies on what came of it.
 */
import { expect, it, vi } from 'vitest'
import { createInstallController } from './install'

/** A browser as far as the controller asks it, whose events a test sends itself. */
function browser({ controlled = false } = {}) {
  const worker = (state: string) => Object.assign(new EventTarget(), { state, postMessage: vi.fn() })
  const registration = Object.assign(new EventTarget(), {
    active: null as ReturnType<typeof worker> | null,
    waiting: null as ReturnType<typeof worker> | null,
    installing: null as ReturnType<typeof worker> | null,
    update: vi.fn(async () => {}),
  })
  const serviceWorker = Object.assign(new EventTarget(), {
    controller: controlled ? worker('activated') : null,
    register: vi.fn(async () => {
      return registration
    }),
  })
  const window = Object.assign(new EventTarget(), {
    matchMedia: () => Object.assign(new EventTarget(), { matches: false }),
    document: Object.assign(new EventTarget(), { visibilityState: 'visible' }),
    location: { reload: vi.fn() },
    setInterval: vi.fn(),
  })
  const navigator = { serviceWorker, onLine: true }
  const controller = createInstallController({
    window: window as unknown as Window,
    navigator: navigator as unknown as Navigator,
    enabled: true,
    base: '/',
  })
  const move = (moved: ReturnType<typeof worker>, state: string) => {
    // The state is set first, because the controller's listener reads `worker.state` while the
    // event is being dispatched.
    moved.state = state
    moved.dispatchEvent(new Event('statechange'))
  }
  return { controller, registration, serviceWorker, navigator, window, worker, move }
}

/**
 * The timer fires after the pending promise callbacks, so the mocked registering has gone through
 * by then.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve))

it('is ready without a network once the first worker is active, and offers no update then', async () => {
  const { controller, registration, worker, move } = browser()
  const first = worker('installing')
  registration.installing = first
  controller.start()
  controller.start()
  await settled()
  expect(controller.getState().offlineReady).toBe(false)
  // No worker controls the page, so `installed` doesn't count as an update; only `activated`
  // changes the state.
  move(first, 'installed')
  move(first, 'activated')
  expect(controller.getState()).toMatchObject({ offlineReady: true, updateReady: false })
})

it('reloads for a new version only after the person asked for it', async () => {
  const { controller, registration, serviceWorker, window, worker, move } = browser({ controlled: true })
  controller.start()
  await settled()
  const next = worker('installing')
  registration.installing = next
  registration.dispatchEvent(new Event('updatefound'))
  move(next, 'installed')
  expect(controller.getState().updateReady).toBe(true)

  registration.waiting = next
  // Before `applyUpdate` sets `reloadWanted`, a change of controller leaves the page as it is.
  serviceWorker.dispatchEvent(new Event('controllerchange'))
  expect(window.location.reload).not.toHaveBeenCalled()
  controller.applyUpdate()
  expect(next.postMessage).toHaveBeenCalledWith({ type: 'SKIP_WAITING' })
  serviceWorker.dispatchEvent(new Event('controllerchange'))
  expect(window.location.reload).toHaveBeenCalledOnce()

  // Another tab let the new version in: nothing waits, and loading the page brings it.
  registration.waiting = null
  // `updateReady` is still true from above, which is what lets this call reload directly.
  controller.applyUpdate()
  expect(window.location.reload).toHaveBeenCalledTimes(2)
})

it('says that it does not know when the worker is refused', async () => {
  const { controller, serviceWorker } = browser()
  // `onLine` is true here, so the refusal leaves the initial null; offline it would give false.
  serviceWorker.register.mockRejectedValueOnce(new Error('refused'))
  controller.start()
  await settled()
  expect(controller.getState().offlineReady).toBeNull()
})

it.each(['before the worker came', 'while it kept the files'])(
  'asks once more when the network was lost %s',
  async (lost) => {
    const { controller, registration, serviceWorker, navigator, window, worker, move } = browser()
    const isEarly = lost.startsWith('before')
    // Early, registering rejects while offline, which gives false. Otherwise a worker is
    // installing with none active, which gives false too, and `redundant` leaves it so.
    if (isEarly) serviceWorker.register.mockRejectedValueOnce(new Error('no network'))
    else registration.installing = worker('installing')
    navigator.onLine = false
    controller.start()
    await settled()
    if (registration.installing) move(registration.installing, 'redundant')
    expect(controller.getState().offlineReady).toBe(false)

    const next = worker('installing')
    // In the second case the controller holds this object: with nothing active, waiting or
    // installing on it, `online` registers again instead of calling `update`.
    registration.installing = null
    // It has to be a new object, since the controller returns early for a registration it already
    // holds and wouldn't watch `next`.
    serviceWorker.register.mockResolvedValueOnce(
      Object.assign(new EventTarget(), { ...registration, installing: next }),
    )
    window.dispatchEvent(new Event('online'))
    await settled()
    move(next, 'activated')
    expect(controller.getState().offlineReady).toBe(true)
  },
)

it('holds the offer to install until it is taken, once', async () => {
  const { controller, window } = browser()
  controller.start()
  const prompt = vi.fn()
  window.dispatchEvent(
    Object.assign(new Event('beforeinstallprompt', { cancelable: true }), {
      prompt,
      userChoice: Promise.resolve({ outcome: 'accepted' }),
    }),
  )
  expect(controller.getState().canInstall).toBe(true)
  // The calls run one after the other: the first has dropped the held prompt, so the second finds
  // none.
  expect([await controller.install(), await controller.install()]).toEqual(['accepted', 'unavailable'])
  expect(prompt).toHaveBeenCalledOnce()
})
