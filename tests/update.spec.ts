/*
 * Tests the service worker with a real build: how open tabs live through a new version, and how an
 * installation that failed is made up for. The first test serves its own copy of the build and
 * alters it while two tabs are open. The second lets one file fail, so that the worker can't
 * install, and then plays a return of the network. In both, a page counts as ready only when a
 * worker controls it.
 */
import { cpSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { expect, type Page, test } from '@playwright/test'
import { withHost } from '../scripts/host.mjs'

/** Replaces the file of the screen of offers, and the worker that names it. */
function release(dist: string) {
  const [offersScreen = ''] = readdirSync(`${dist}/assets`).filter((file) => /^Angebote-.*\.js$/.test(file))
  rmSync(`${dist}/assets/${offersScreen}`)
  const worker = readFileSync(`${dist}/sw.js`, 'utf8')
  // A browser takes a worker for new when its bytes differ. The deleted file is also replaced in
  // its list by an address that still exists.
  writeFileSync(
    `${dist}/sw.js`,
    worker.replace("'parvi-", "'parvi-next-").replace(`/assets/${offersScreen}`, '/favicon.svg?next'),
  )
}

const controlled = (page: Page) => page.waitForFunction(() => navigator.serviceWorker.controller !== null)

test('a tab goes on after another one has let a new version in', async ({ page, context }, info) => {
  // Three times all of the app's files are fetched.
  test.slow()
  const dist = info.outputPath('dist')
  // The release deletes and rewrites files, so it works on a copy and leaves the shared build to
  // the other tests.
  cpSync('dist', dist, { recursive: true })
  await withHost(async (address: string) => {
    await page.goto(`${address}/start?lang=en`)
    // On the first visit already.
    await controlled(page)
    const other = await context.newPage()
    await other.goto(`${address}/start?lang=en`)
    await controlled(other)

    release(dist)
    await other.evaluate(async () => void (await (await navigator.serviceWorker.ready).update()))
    await expect(other.getByText('A new version is ready')).toBeVisible({ timeout: 30_000 })
    await other.getByRole('button', { name: /^Status/ }).click()
    // The wait is set up before the click, as the reload could otherwise be over before anyone
    // listens.
    await Promise.all([other.waitForEvent('load'), other.getByRole('button', { name: 'Update now' }).click()])

    await page.bringToFront()
    // This tab began with the old version, and the file of the screen it now opens is gone from
    // the server.
    await page.locator('a[href^="/angebote?"]').first().click()
    await expect(page.getByRole('heading', { level: 1 })).toHaveText('Offers')
  }, dist)
})

test('a first visit that lost its network keeps the app once it is back', async ({ page, context }) => {
  test.slow()
  // Only the worker asks for it, as one of the files that it keeps.
  const icon = '**/icons/icon-512.png'
  await context.route(icon, (route) => route.abort())
  // Listening starts before the visit, so the failure can't be missed.
  const missed = context.waitForEvent('requestfailed', (request) => request.url().endsWith('/icon-512.png'))
  await page.goto('/start?lang=en')
  await missed
  // A worker that fails to install leaves no registration behind.
  await page.waitForFunction(async () => !(await navigator.serviceWorker.getRegistration()))
  // Going offline and back makes the browser report that it is online. The block is lifted in
  // between, so the next attempt can succeed.
  await context.setOffline(true)
  await context.unroute(icon)
  await context.setOffline(false)
  await controlled(page)
  // Offline again, the page can only come from what the worker has kept.
  await context.setOffline(true)
  await page.goto('/angebote?lang=en')
  await expect(page.getByRole('heading', { level: 1 })).toHaveText('Offers')
})
