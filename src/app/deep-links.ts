import { productHosts } from '@kavold/ui'
import { isNativeShell } from '../browser/native-shell'
import { routeIds } from './routes'

const customScheme = 'app.kavold.parvi:'

/** The host that the app is served from, for links into an installed app. */
const appHost: string = import.meta.env.VITE_APP_HOST ?? 'app.parvi.kavold.example'
const ownHosts: readonly string[] = [appHost, productHosts.parvi]

/** The path that a link into the app names, with its query and fragment; null when it names no screen. */
export function parseDeepLink(link: string): string | null {
  if (!URL.canParse(link)) return null
  const url = new URL(link)
  const own = url.protocol === 'https:' && ownHosts.includes(url.hostname)
  if (!own && url.protocol !== customScheme) return null
  const id = own ? url.pathname.replace(/^\/+|\/+$/g, '') : `${url.host}${url.pathname}`.replace(/\/+$/, '')
  return routeIds.has(id) ? `/${id}${url.search}${url.hash}` : null
}

/** Inside the native phone shell, hands over every link that the app is opened with. */
export async function listenForDeepLinks(open: (path: string) => void): Promise<void> {
  if (!isNativeShell()) return
  const { App } = await import('@capacitor/app')
  await App.addListener('appUrlOpen', ({ url }) => {
    const path = parseDeepLink(url)
    if (path) open(path)
  })
}
