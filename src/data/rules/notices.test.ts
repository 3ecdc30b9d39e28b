/*
 * Checks that a person's own settings are kept except where they would silence security notices.
 */
import { expect, test } from 'vitest'
import { defaultNoticeSettings } from '../records/notices'
import { run, smallWorld, trainee } from '../store/testing'
import { saveNotices } from './notices'

test('security notices cannot be switched off', () => {
  const off = { app: false, phone: false, digest: false }
  // Both rows are switched off in the same way, so only the rule can make them differ afterwards.
  const settings = { ...defaultNoticeSettings, grid: { ...defaultNoticeSettings.grid, security: off, money: off } }
  const { notices } = run(smallWorld(), (ctx) => saveNotices(ctx, trainee.id, settings)).value
  expect(notices?.grid).toMatchObject({ security: { app: true, phone: true, digest: true }, money: off })
})
