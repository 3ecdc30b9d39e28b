import '@kavold/ui/style.css'
import { getLanguage } from '@kavold/ui'
import { RouterProvider } from '@tanstack/react-router'
import { createRoot } from 'react-dom/client'
import { installController } from '../browser/install'
import { applyDemoStateFromQuery } from '../states/demo-state'
import { listenForDeepLinks } from './deep-links'
import { createAppRouter } from './router'
import { StartFailed } from './start-failed'
import { loadLanguage } from './words/load'

// Before the router: it forwards `/` without the parts of the address that it doesn't know.
applyDemoStateFromQuery()
const router = createAppRouter()
// Fetches the first screen together with the words, not after them.
void router.load()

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
  () => createRoot(place).render(<StartFailed />),
)
