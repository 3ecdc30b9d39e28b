import '@kavold/ui/style.css'
import { getLanguage, setAddressReplacer } from '@kavold/ui'
import { RouterProvider } from '@tanstack/react-router'
import { createRoot } from 'react-dom/client'
import { installController } from '../browser/install'
import { applyDemoStateFromQuery } from '../states/demo-state'
import { listenForDeepLinks } from './deep-links'
import { createAppRouter } from './router'
import { loadLanguage } from './words/load'
import './start-failed.css'

// Before the router: it forwards `/` without the parts of the address that it doesn't know.
applyDemoStateFromQuery()
const router = createAppRouter()
// Fetches the first screen together with the words, not after them.
void router.load()
// Another language leaves the page where it is scrolled.
setAddressReplacer((href) => void router.navigate({ href, replace: true, resetScroll: false }))

declare module '@tanstack/react-router' {
  interface Register {
    router: typeof router
  }
}

const place = document.getElementById('root')
if (!place) throw new Error('index.html has no #root')

const words = loadLanguage(getLanguage())
installController().start()
void listenForDeepLinks((path) => router.history.push(path))

words.then(
  () => createRoot(place).render(<RouterProvider router={router} />),
  // As when the app's own code is missing: the page says it, without the words that didn't come.
  () => place.dispatchEvent(new Event('error')),
)
