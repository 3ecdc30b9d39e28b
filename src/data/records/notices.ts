/**
 * Defines which kinds of notice reach a person over which channels, and the settings used for
 * somebody who has chosen none. The category and channel lists drive the types, so a new category
 * fails to compile until the default grid gets a row for it.
 */
export const noticeCategories = ['wait', 'customer', 'due', 'money', 'tuvi', 'system', 'security'] as const
export type NoticeCategory = (typeof noticeCategories)[number]

export const noticeChannels = ['app', 'phone', 'digest'] as const
type NoticeChannel = (typeof noticeChannels)[number]

type NoticeGrid = Readonly<Record<NoticeCategory, Readonly<Record<NoticeChannel, boolean>>>>

/** What reaches a person, where and when. */
export interface NoticeSettings {
  readonly grid: NoticeGrid
  /**
   * Separate from the `digest` column of the grid, which switches that channel per category.
   */
  readonly digest: 'morning' | 'twice' | 'instant' | 'never'
  readonly weekend: 'deadlines' | 'all' | 'none'
  /** Quiet hours. */
  readonly quiet: boolean
  /** Whether the lock screen shows what a notice says. */
  readonly lockscreen: boolean
}

/**
 * Channels left out become `false`: `onIn('app', 'digest')` gives app true, phone false, digest
 * true.
 */
const onIn = (...channels: readonly NoticeChannel[]) => ({
  app: channels.includes('app'),
  phone: channels.includes('phone'),
  digest: channels.includes('digest'),
})

export const defaultNoticeSettings: NoticeSettings = {
  grid: {
    wait: onIn('app', 'phone', 'digest'),
    customer: onIn('app', 'phone'),
    due: onIn('app', 'digest'),
    money: onIn('app', 'digest'),
    tuvi: onIn('app', 'phone', 'digest'),
    system: onIn('app'),
    security: onIn('app', 'phone', 'digest'),
  },
  digest: 'morning',
  weekend: 'deadlines',
  quiet: true,
  lockscreen: false,
}

/**
 * Stored settings replace the defaults whole; nothing is merged field by field.
 */
export const noticeSettingsOf = (person: { readonly notices?: NoticeSettings } | undefined): NoticeSettings =>
  person?.notices ?? defaultNoticeSettings
