import { useMatches } from '@tanstack/react-router'
import type { titleEn } from './titles.i18n.en'

/** The path of a screen, and the key of its title. */
export type ScreenId = Exclude<keyof typeof titleEn, 'settings'>

export type ShellName = 'office' | 'settings' | 'focus' | 'plain' | 'public' | 'field'

/** What the router knows of the screen that it shows. */
interface ScreenData {
  readonly screen?: ScreenId | undefined
  readonly shell?: ShellName | undefined
  readonly nav?: ScreenId | undefined
  readonly parent?: ScreenId | 'settings' | undefined
}

declare module '@kavold/ui/core' {
  interface AppAddresses {
    readonly path: `/${ScreenId}`
  }
}

declare module '@tanstack/react-router' {
  interface StaticDataRouteOption extends ScreenData {}
}

export const useScreenData = (): ScreenData => useMatches({ select: (matches) => matches.at(-1)?.staticData ?? {} })

/** The id of the screen in view; `start` on a page that is none. */
export const useScreen = (): ScreenId => useScreenData().screen ?? 'start'

/** The entry of the rail that stands for the screen in view. */
export const useNav = (): string | undefined => useScreenData().nav

export const useShellName = (): ShellName | undefined => useScreenData().shell

/** Whether the person is at the desk or on the phone. */
export const useShellPlace = (): 'phone' | 'office' => (useShellName() === 'field' ? 'phone' : 'office')
