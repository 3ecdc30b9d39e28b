import { IconSprite, Slot, Toast, useLeaveToast, useToast, useWords } from '@kavold/ui'
import { Outlet, useRouteContext, useRouter } from '@tanstack/react-router'
import { Suspense, useEffect, useRef } from 'react'
import { useAppInstall } from '../browser/install'
import { useShellName } from '../browser/place'
import { RepositoryProvider } from '../data/react'
import { systemOverlayWords } from '../overlays/system.i18n'
import { shellWords } from '../shell/shell.i18n'
import { GlobalShortcuts } from './global-keys'
import { OverlayHost } from './overlay-host'
import { AppProviders } from './providers'
import { useNoStrayClicks } from './stray-clicks'
import { TitleAndFocus } from './title-and-focus'
import './root.css'

/** What stands around every screen. */
export function AppRoot() {
  // Only this: the rest of the context is a new one with every address.
  const repository = useRouteContext({ from: '__root__', select: (context) => context.repository })
  useNoStrayClicks()
  return (
    <AppProviders>
      <RepositoryProvider repository={repository}>
        <IconSprite />
        <TitleAndFocus />
        <GlobalShortcuts />
        <UpdateToast />
        <LeaveToast />
        <div className="app-root">
          <Suspense fallback={<RouteSlot />}>
            <Outlet />
          </Suspense>
        </div>
        <Suspense>
          <OverlayHost />
        </Suspense>
        <ToastHost />
      </RepositoryProvider>
    </AppProviders>
  )
}

/** Shown while a screen's module or its data isn't there yet. */
export function RouteSlot() {
  const t = useWords(shellWords)
  return (
    <div className="route-slot">
      <Slot bar>
        <b>{t('loading')}</b> {t('loadingSub')}
      </Slot>
    </div>
  )
}

/** Says once that a new version waits. Loading it is offered by the data status. */
function UpdateToast() {
  const { updateReady } = useAppInstall()
  const toast = useToast()
  const t = useWords(systemOverlayWords)
  const said = useRef(false)
  useEffect(() => {
    if (!updateReady || said.current) return
    said.current = true
    toast(t('updateToast'))
  }, [updateReady, toast, t])
  return null
}

/** What was said goes with the screen on which it was done. */
function LeaveToast() {
  const router = useRouter()
  const leave = useLeaveToast()
  useEffect(() => router.subscribe('onBeforeNavigate', ({ pathChanged }) => pathChanged && leave()), [router, leave])
  return null
}

/** The phone shows toasts inside its own frame. */
const ToastHost = () => (useShellName() === 'field' ? null : <Toast />)
