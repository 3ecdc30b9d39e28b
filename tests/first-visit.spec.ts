/*
 * Checks how the app arrives and what it does when parts of it don't: language and theme from the
 * address, scrolling, work without a network, unknown pages, and files that fail or come late.
 * Failures are staged by aborting routes, by going offline or by leaving a request unanswered.
 * Tests that stage them for scripts or screens block the service worker, which could otherwise
 * answer from its cache.
 */
import { expect, test } from '@playwright/test'

test('opens in the language and theme of the address, and keeps both on the way', async ({ page }) => {
  await page.goto('/?lang=tr&theme=nacht')
  await expect(page).toHaveURL(/\/start\?lang=tr&theme=nacht/)
  await expect(page.locator('html')).toHaveAttribute('data-theme', 'nacht')
  await page.getByRole('link', { name: /^Teklifler/ }).click()
  // The two parameters may stand in either order.
  await expect(page).toHaveURL(/\/angebote\?.*lang=tr.*theme=nacht|\/angebote\?.*theme=nacht.*lang=tr/)
  await expect(page).toHaveTitle('Teklifler, Kavold Parvi')
  await expect(page.locator('h1')).toBeFocused()
})

test('another language leaves a page where it is scrolled', async ({ page }) => {
  await page.goto('/bestaetigung?lang=en')
  await page.getByRole('button', { name: 'Türkçe' }).click()
  await expect(page).toHaveURL(/lang=tr/)
  // The click has scrolled down to the button, so a heading in sight would mean that the page had
  // jumped back to its top.
  await expect(page.getByRole('heading', { level: 1 })).not.toBeInViewport()
  await expect(page.getByRole('button', { name: 'Türkçe' })).toBeInViewport()
})

test('opens without a network after the first visit', async ({ page, context }) => {
  await page.goto('/start')
  await page.evaluate(async () => {
    const registration = await navigator.serviceWorker.ready
    // `ready` resolves as soon as there is an active worker, which may still be activating. The
    // state is read and the listener added in one go, so no change can slip in between.
    if (registration.active?.state !== 'activated') {
      await new Promise((resolve) => registration.active?.addEventListener('statechange', resolve, { once: true }))
    }
  })
  await context.setOffline(true)
  await page.goto('/angebote?lang=en')
  await expect(page.getByRole('heading', { level: 1 })).toHaveText('Offers')
  await page.goto('/licences.txt')
  await expect(page.locator('body')).toContainText('SIL OPEN FONT LICENSE')
})

test('says that a page does not exist', async ({ page }) => {
  await page.goto('/unbekannt?lang=en')
  await expect(page.getByRole('heading', { name: 'This page does not exist' })).toBeVisible()
  await page.getByRole('link', { name: 'Go to Start' }).click()
  await expect(page).toHaveURL(/\/start/)
})

test('knows the order of its style layers before the first sheet arrives', async ({ page }) => {
  // With each style file aborted, the first sheet in the document can only be one that came with
  // the page itself.
  await page.route('**/*.css', (route) => route.abort())
  await page.goto('/start')
  const first = await page.evaluate(() => document.styleSheets[0]?.cssRules[0]?.cssText)
  expect(first).toMatch(/^@layer tokens, base, block/)
})

test('says in place of a white page that the app did not come, and loads again', async ({ browser }) => {
  // The address names no language, so the German text below follows from the locale.
  const page = await browser.newPage({ serviceWorkers: 'block', locale: 'de-DE' })
  await page.route(/framework.*js/, (route) => route.abort())
  await page.goto('/angebote')
  // `innerText` leaves out what is not displayed, so the message has to be really on show.
  await expect(page.getByRole('alert')).toHaveText(/^\s*Kavold Parvi konnte nicht geladen werden/, {
    useInnerText: true,
  })
  await page.context().setOffline(true)
  await expect(page.getByRole('link')).toHaveCount(0)
  // The route is lifted before the network returns, or the next attempt would be aborted too.
  // Nothing is clicked after that: the page has to load again by itself.
  await page.unrouteAll()
  await page.context().setOffline(false)
  await expect(page.getByRole('heading', { level: 1 })).toHaveText('Angebote')
})

for (const { width, from, link, screen, file } of [
  { width: 1440, from: '/start', link: /^Customers/, screen: 'Customers', file: '/Kunden-' },
  { width: 390, from: '/heute-mobil', link: /^Receipt/, screen: 'Receipt', file: '/BelegMobil-' },
]) {
  test(`asks for no screen without a network, and shows it once that is back: ${from}`, async ({ browser }) => {
    const page = await browser.newPage({ serviceWorkers: 'block', viewport: { width, height: 844 } })
    await page.goto(`${from}?lang=en`)
    await expect(page.getByRole('heading', { level: 1 })).toBeVisible()
    await page.context().setOffline(true)
    // A request that fails offline is still reported, so an empty list for this file proves that
    // the app did not even try.
    const asked: string[] = []
    page.on('request', (request) => asked.push(request.url()))
    await page.getByRole('navigation').getByRole('link', { name: link }).click()
    await expect(page.getByRole('heading', { level: 1 })).toHaveText('This part could not be loaded')
    await expect(page.getByRole('navigation').getByRole('link', { name: link })).toBeVisible()
    expect(asked.filter((address) => address.includes(file))).toEqual([])
    await page.context().setOffline(false)
    await expect(page.getByRole('heading', { level: 1 })).toContainText(screen)
  })
}

test('shows a screen though the host takes long to answer', async ({ browser }) => {
  const page = await browser.newPage({ serviceWorkers: 'block' })
  await page.addInitScript(() => {
    // Cuts each time limit made this way to 50 ms, so the test need not wait for the real one. It
    // has to be in place before the page's own scripts run.
    const timeout = AbortSignal.timeout
    AbortSignal.timeout = () => timeout.call(AbortSignal, 50)
  })
  // A HEAD request is neither answered nor aborted and simply hangs, like a slow host; other
  // methods go through.
  await page.route('**/favicon.svg', (route) => (route.request().method() === 'HEAD' ? undefined : route.continue()))
  await page.goto('/start?lang=en')
  await page
    .getByRole('navigation')
    .getByRole('link', { name: /^Customers/ })
    .click()
  await expect(page.getByRole('heading', { level: 1 })).toHaveText('Customers')
})

test('keeps the list when the pane beside it is out of reach, and asks for it again', async ({ browser }) => {
  const page = await browser.newPage({ serviceWorkers: 'block' })
  // Only the pane's script is out of reach, so the list has to stay usable beside the message.
  await page.route(/offer-pane.*js/, (route) => route.abort())
  await page.goto('/start?lang=en')
  const inspector = page.getByRole('complementary', { name: 'The chosen row' })
  await expect(inspector.getByText('This part could not be loaded')).toBeVisible()
  await expect(page.getByText('Café Marlene confirmed')).toBeVisible()
  await page.unrouteAll()
  await inspector.getByRole('button', { name: 'Try again' }).click()
  await expect(inspector.getByRole('heading', { level: 2 })).toContainText('Café Marlene')
})

test('leads through the three steps of the set-up', async ({ page }) => {
  await page.goto('/einrichten?lang=en')
  await page.getByRole('button', { name: 'Next' }).click()
  await expect(page).toHaveURL(/\/vorlagen/)
  // `nth` counts from 0, so this is the second step.
  await expect(page.getByRole('list', { name: 'Steps' }).getByRole('listitem').nth(1)).toHaveAttribute(
    'aria-current',
    'step',
  )
  await page.getByRole('button', { name: 'Go on to the first offer' }).click()
  await expect(page).toHaveURL(/\/angebote/)
})
