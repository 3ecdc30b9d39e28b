import {
  createRootRouteWithContext,
  createRoute,
  createRouter,
  lazyRouteComponent,
  type RouterHistory,
  redirect,
  retainSearchParams,
} from '@tanstack/react-router'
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
import { AppRoot } from './root'
import { type RouteEntry, routeTable } from './routes'

export interface AppContext {
  readonly repository?: Repository
}

const rootRoute = createRootRouteWithContext<AppContext>()({
  component: AppRoot,
  notFoundComponent: NotFound,
  validateSearch: (search: Record<string, unknown>): Search => pickSearch(keptOnEveryAddress, search),
  search: { middlewares: [retainSearchParams<Search>([...keptOnEveryAddress])] },
})

const phoneWide = '(max-width: 43.75em)'

const indexRoute = createRoute({
  getParentRoute: () => rootRoute,
  path: '/',
  beforeLoad: ({ search }) => {
    const onPhone = typeof window !== 'undefined' && window.matchMedia(phoneWide).matches
    throw redirect({ to: onPhone ? '/heute-mobil' : '/start', search, replace: true })
  },
})

const screenRoute = ({ id, shell, nav, parent, load }: RouteEntry) =>
  createRoute({
    getParentRoute: () => rootRoute,
    path: `/${id}`,
    staticData: { screen: id, shell, ...(nav && { nav }), ...(parent && { parent }) },
    validateSearch: (search: Record<string, unknown>): Search => pickSearch(keptOnScreens, search),
    component: lazyRouteComponent(load),
    errorComponent: LoadFailed,
  })

const routeTree = rootRoute.addChildren([indexRoute, ...routeTable.map(screenRoute)])

export const createAppRouter = (history?: RouterHistory, context: AppContext = {}) =>
  createRouter({
    routeTree,
    context,
    defaultPreload: 'intent',
    scrollRestoration: false,
    parseSearch,
    stringifySearch,
    ...(history && { history }),
  })
