export const noticeCategories = ['wait', 'customer', 'due', 'money', 'tuvi', 'system', 'security'] as const
export type NoticeCategory = (typeof noticeCategories)[number]

export const noticeChannels = ['app', 'phone', 'digest'] as const
export type NoticeChannel = (typeof noticeChannels)[number]

export type NoticeGrid = Readonly<Record<NoticeCategory, Readonly<Record<NoticeChannel, boolean>>>>

/** What reaches a person, where and when. */
export interface NoticeSettings {
  readonly grid: NoticeGrid
  readonly digest: 'morning' | 'twice' | 'instant' | 'never'
  readonly weekend: 'deadlines' | 'all' | 'none'
  /** Quiet hours. */
  readonly quiet: boolean
  /** Whether the lock screen shows what a notice says. */
  readonly lockscreen: boolean
}
