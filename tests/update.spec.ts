import { createReadStream, existsSync, readFileSync } from 'node:fs'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { extname } from 'node:path'
import { expect, type Page, test } from '@playwright/test'

const types: Record<string, string> = { '.js': 'text/javascript', '.css': 'text/css', '.svg': 'image/svg+xml' }
const offersScreen = /\/assets\/Angebote-[^"]*\.js/

/** Serves the built app as a host that lets nothing be kept. A release replaces the file of the screen of offers. */
async function host() {
  let isReleased = false
  let lost = { path: '', missed: () => {} }
  const server = createServer(({ url = '/' }, answer) => {
    const path = url.split('?')[0] ?? '/'
    if (path === lost.path) {
      lost.missed()
      return answer.destroy()
    }
    const extension = extname(path)
    const file = `dist${extension ? path : '/index.html'}`
    if (!existsSync(file) || (isReleased && offersScreen.test(path))) return answer.writeHead(404).end()
    answer.writeHead(200, { 'content-type': types[extension] ?? 'text/html', 'cache-control': 'no-store' })
    if (!isReleased || path !== '/sw.js') return createReadStream(file).pipe(answer)
    const worker = readFileSync(file, 'utf8')
    answer.end(worker.replace("'parvi-", "'parvi-next-").replace(offersScreen, '/favicon.svg?next'))
  })
  await new Promise<void>((resolve) => server.listen(0, resolve))
  return {
    address: `http://localhost:${(server.address() as AddressInfo).port}`,
    release: () => {
      isReleased = true
    },
    /** From now on this file doesn't arrive. Tells when it was first asked for. */
    lose: (path: string) =>
      new Promise<void>((missed) => {
        lost = { path, missed }
      }),
    close: () => server.close(),
  }
}

const controlled = (page: Page) => page.waitForFunction(() => navigator.serviceWorker.controller !== null)

test('a tab goes on after another one has let a new version in', async ({ page, context }) => {
  // Three times all of the app's files are fetched.
  test.slow()
  const { address, release, close } = await host()
  await page.goto(`${address}/start?lang=en`)
  // On the first visit already.
  await controlled(page)
  const other = await context.newPage()
  await other.goto(`${address}/start?lang=en`)
  await controlled(other)

  release()
  await other.evaluate(async () => void (await (await navigator.serviceWorker.ready).update()))
  await expect(other.getByText('A new version is ready')).toBeVisible({ timeout: 30_000 })
  await other.getByRole('button', { name: /^Status/ }).click()
  await Promise.all([other.waitForEvent('load'), other.getByRole('button', { name: 'Update now' }).click()])

  await page.bringToFront()
  await page.locator('a[href^="/angebote?"]').first().click()
  await expect(page.getByRole('heading', { level: 1 })).toHaveText('Offers')
  close()
})

test('a first visit that lost its network keeps the app once it is back', async ({ page, context }) => {
  test.slow()
  const { address, lose, close } = await host()
  // Only the worker asks for it, as one of the files that it keeps.
  const missed = lose('/icons/icon-512.png')
  await page.goto(`${address}/start?lang=en`)
  await missed
  await page.waitForFunction(async () => !(await navigator.serviceWorker.getRegistration()))
  await context.setOffline(true)
  void lose('')
  await context.setOffline(false)
  await controlled(page)
  await context.setOffline(true)
  await page.goto(`${address}/angebote?lang=en`)
  await expect(page.getByRole('heading', { level: 1 })).toHaveText('Offers')
  close()
})
