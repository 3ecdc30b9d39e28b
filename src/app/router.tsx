import {
  type AnyRoute,
  createRootRouteWithContext,
  createRoute,
  createRouter,
  lazyRouteComponent,
  type RouterHistory,
  redirect,
  retainSearchParams,
} from '@tanstack/react-router'
import { fetchCode } from '../browser/fetch-code'
import { isPhoneWide } from '../browser/phone-width'
import type { ShellName } from '../browser/place'
import {
  keptOnEveryAddress,
  keptOnScreens,
  parseSearch,
  pickSearch,
  type Search,
  stringifySearch,
} from '../browser/search'
import type { Repository } from '../data/repository/repository'
import { NotFound } from '../screens/not-found'
import { LoadFailed } from './load-failed'
import { AppRoot, RouteSlot } from './root'
import { type RouteEntry, routeTable } from './routes'

interface AppContext {
  readonly repository?: Repository
}

const rootRoute = createRootRouteWithContext<AppContext>()({
  component: AppRoot,
  validateSearch: (search: Record<string, unknown>): Search => pickSearch(keptOnEveryAddress, search),
  search: { middlewares: [retainSearchParams<Search>([...keptOnEveryAddress])] },
})

/**
 * The router takes a missing file for a release and loads the page again by itself, with which the work of the session
 * would be gone. An error of our own goes to the page that leaves this to the person.
 */
const screenLoader = (load: RouteEntry['load']) => () =>
  fetchCode(load).catch((cause) => {
    throw new Error('A screen could not be fetched', { cause })
  })

const indexRoute = createRoute({
  getParentRoute: () => rootRoute,
  path: '/',
  beforeLoad: ({ search }) => {
    throw redirect({ to: isPhoneWide() ? '/heute-mobil' : '/start', search, replace: true })
  },
})

/** Also for an address below a screen, which would else pass for that screen. */
const notFoundRoute = createRoute({ getParentRoute: () => rootRoute, path: '$', component: NotFound })

const screenRoutes = (parent: AnyRoute, ...shells: readonly ShellName[]) =>
  routeTable
    .filter(({ shell }) => shells.includes(shell))
    .map(({ id, load, ...data }: RouteEntry) =>
      createRoute({
        getParentRoute: () => parent,
        path: `/${id}`,
        staticData: { screen: id, shell: data.shell, nav: data.nav, parent: data.parent },
        validateSearch: (search: Record<string, unknown>): Search => pickSearch(keptOnScreens, search),
        component: lazyRouteComponent(screenLoader(load)),
        errorComponent: LoadFailed,
      }),
    )

/** A desk stands while its screens change. */
function deskRoute(id: ShellName, load: RouteEntry['load']) {
  const desk = createRoute({
    getParentRoute: () => rootRoute,
    id,
    component: lazyRouteComponent(screenLoader(load)),
    errorComponent: LoadFailed,
  })
  return desk.addChildren(screenRoutes(desk, id))
}

const routeTree = rootRoute.addChildren([
  indexRoute,
  notFoundRoute,
  deskRoute('office', () => import('../shell/office-shell')),
  deskRoute('settings', () => import('../shell/settings-shell')),
  ...screenRoutes(rootRoute, 'focus', 'plain', 'public', 'field'),
])

export const createAppRouter = (history?: RouterHistory, context: AppContext = {}) =>
  createRouter({
    routeTree,
    context,
    defaultPreload: 'intent',
    defaultPendingComponent: RouteSlot,
    defaultPendingMs: 500,
    scrollRestoration: false,
    parseSearch,
    stringifySearch,
    ...(history && { history }),
  })
