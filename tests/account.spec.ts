/*
 * Follows one firm through its settings in a single run: it loads the calendar, closes the
 * account, undoes that, closes it again, exports and takes the notice back. Each step needs the
 * state left by the one before, so the order matters.
 */
import { readFile } from 'node:fs/promises'
import { expect, type Page, test } from '@playwright/test'

async function load(page: Page, button: string) {
  // Waiting begins before the click, or a quick download could be over before anybody listens.
  const file = page.waitForEvent('download')
  await page.getByRole('button', { name: button }).click()
  const download = await file
  return { name: download.suggestedFilename(), text: await readFile(await download.path(), 'utf8') }
}

test('the firm takes its records and deadlines along, closes the account and changes its mind', async ({ page }) => {
  await page.goto('/hinweise-einstellungen?lang=en')
  const calendar = await load(page, 'Load calendar')
  expect(calendar.name).toBe('deadlines.ics')
  // The breaks on both sides show that the summary is a line of its own and that lines end in
  // CRLF, as iCalendar asks.
  expect(calendar.text).toContain('\r\nSUMMARY:Due: R-2026-0148\r\n')

  await page.getByRole('link', { name: 'Account' }).click()
  await page.getByRole('button', { name: 'Close the account' }).press('Enter')
  const dialog = page.getByRole('dialog')
  await expect(dialog).toContainText('No export requested')
  const stamp = async () => {
    await dialog.getByRole('button', { name: 'Close the account on 31 Oct 2026' }).press('Enter')
    await dialog.getByRole('button', { name: 'Yes, stamp' }).press('Enter')
    await expect(dialog).toContainText('reading and export until 29 Jan 2027')
  }
  await stamp()
  await page.getByRole('status').getByRole('button', { name: 'Undo' }).click()
  await stamp()
  // The name matches as a part too, so `last()` settles which button is meant.
  await dialog.getByRole('button', { name: 'Close' }).last().click()

  const { name, text } = await load(page, 'Export everything')
  const { exportedAt, workspace } = JSON.parse(text)
  expect(name).toBe('kavold-parvi-export-2026-10-05.json')
  expect(workspace).toMatchObject({ exportedAt, closing: { lastDay: '2026-10-31' } })

  await page.getByRole('button', { name: 'Take the notice back' }).click()
  await expect(page.getByRole('button', { name: 'Close the account' })).toBeEnabled()
})
