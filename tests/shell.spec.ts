/*
 * Exercises what surrounds the screens: palette, keys, scrolling, demo states, double presses,
 * failed loading and the navigation rail. Most of the tests first wait for a heading or a row,
 * because a key pressed or a count taken before the screen is there would be lost or wrong.
 * Several compare the list of offers before and after an action, and so learn whether the work of
 * the session was done once and kept. Locators are looked up anew at each use and can therefore be
 * declared before the element exists.
 */
import { expect, type Page, test } from '@playwright/test'

const paletteField = (page: Page) => page.getByRole('combobox', { name: 'Command, search or question' })

test('the palette finds a record, asks the assistant and gives way to another overlay', async ({ page }) => {
  await page.goto('/angebote?lang=en')
  const field = paletteField(page)
  // The shortcut needs a page that already listens, and the heading is the sign of that.
  await page.getByRole('heading', { level: 1 }).waitFor()

  await page.keyboard.press('Control+k')
  await field.fill('R-2026-0147')
  await page.keyboard.press('Enter')
  await expect(page).toHaveURL(/\/rechnung\?.*id=inv-0147/)
  await expect(field).toBeHidden()

  await page.keyboard.press('Control+k')
  // The same field and the same Enter serve three purposes: a number opens its record, a question
  // goes to the assistant, and a command opens its dialog.
  await field.fill('who owes me money?')
  await page.keyboard.press('Enter')
  await expect(page.getByRole('main')).toContainText(/invoices are open, .+ in all/)

  await page.keyboard.press('Control+k')
  await field.fill('states of this screen')
  await page.keyboard.press('Enter')
  await expect(page.getByRole('dialog', { name: 'Sample data' })).toBeVisible()
})

test('keys open the assistant and the list of keys, move over rows, and leave text fields alone', async ({ page }) => {
  await page.goto('/angebote?lang=en')
  const rows = page.getByRole('main').getByRole('button', { name: /^AN-/ })
  await rows.first().waitFor()
  // The first j enters the list at row 0, the second moves to row 1, and k goes back to row 0.
  await page.keyboard.press('j')
  await page.keyboard.press('j')
  await expect(rows.nth(1)).toBeFocused()
  await page.keyboard.press('k')
  await expect(rows.first()).toBeFocused()

  await page.keyboard.press('w')
  await expect(page.getByRole('dialog', { name: 'Tuvi' })).toBeVisible()
  await page.keyboard.press('Escape')
  // The focus returns to the row from which the assistant was opened, so moving with j and k can
  // go on from there.
  await expect(rows.first()).toBeFocused()

  await page.keyboard.press('?')
  await expect(page.getByRole('dialog', { name: 'Keyboard' })).toBeVisible()
  await page.keyboard.press('Control+k')
  await expect(paletteField(page)).toBeFocused()
  // Both characters were shortcuts a moment ago. In a text field they have to stay text, and the
  // one open dialog is still the palette.
  await page.keyboard.type('w?')
  await expect(page.getByRole('dialog')).toHaveCount(1)
  await expect(paletteField(page)).toHaveValue('w?')
})

test('a choice far down a list leaves the page where it is', async ({ page }) => {
  // The low window makes the list longer than the page shows, so that reaching its last row needs
  // scrolling.
  await page.setViewportSize({ width: 1440, height: 600 })
  await page.goto('/zahlungen?lang=en')
  const row = page.getByRole('main').locator('button[aria-current]').last()
  await row.click()
  await expect(row).toHaveAttribute('aria-current', 'true')
  await expect(row).toBeInViewport()
  // Read once without waiting, so it comes after the checks that the choice has been taken. A jump
  // to the top would give 0.
  expect(await page.evaluate(() => scrollY)).toBeGreaterThan(0)
})

test('a demo state of the address outlives a reload and can be left', async ({ page }) => {
  await page.goto('/?lang=en&state=error')
  const notice = page.getByRole('heading', { name: 'Start: the records did not arrive' })
  await expect(notice).toBeVisible()
  // The address is read once, without retry, which is why the notice is awaited first. With the
  // state gone from the address, the reload has to find it elsewhere.
  expect(page.url()).not.toContain('state')
  await page.reload()
  await expect(notice).toBeVisible()
  await page.getByRole('button', { name: 'Back to the sample data' }).click()
  await page.reload()
  // The heading comes first: on a page that is still empty the notice would count as hidden too.
  await expect(page.getByRole('heading', { level: 1 })).toBeVisible()
  await expect(notice).toBeHidden()
})

test('a state without a network holds when the browser is online again', async ({ page }) => {
  await page.goto('/angebote?lang=en&state=offline')
  const notice = page.getByRole('heading', { name: /^No network since/ })
  await notice.waitFor()
  // The browser was never offline, so only the event is sent. The state was asked for and must not
  // end by it, only by the button.
  await page.evaluate(() => window.dispatchEvent(new Event('online')))
  await page.getByRole('link', { name: 'Invoices' }).click()
  await expect(notice).toBeVisible()
  await page.getByRole('button', { name: 'Check the network' }).click()
  await expect(notice).toBeHidden()
})

test('a control that is pressed twice does its work once', async ({ page }) => {
  await page.goto('/angebote?lang=en')
  const offers = page.getByRole('main').getByRole('button', { name: /^AN-/ })
  const create = page.getByRole('button', { name: 'Create the offer' })
  await offers.first().waitFor()
  // Counting doesn't wait, hence the wait for the first row above. With 10 offers before, the two
  // rounds must end at 11 and 12.
  const before = await offers.count()

  await page.getByRole('button', { name: 'New offer' }).click()
  await create.dblclick()
  await expect(page).toHaveURL(/\/angebot\?.*id=an-0033/)
  await page
    .getByRole('link', { name: /^Offers/ })
    .first()
    .click()
  await expect(offers).toHaveCount(before + 1)

  await page.getByRole('button', { name: 'New offer' }).click()
  // Both clicks run in one go, with no rendering between them. A button that is disabled only when
  // the screen is drawn again would take the second one too, which the slower double click might
  // not show.
  await create.evaluate((button: HTMLElement) => {
    button.click()
    button.click()
  })
  await page
    .getByRole('link', { name: /^Offers/ })
    .first()
    .click()
  await expect(offers).toHaveCount(before + 2)
})

test('a screen that cannot be fetched says so, and leaves the work of the session as it is', async ({ browser }) => {
  // The service worker would have the file already.
  const page = await browser.newPage({ serviceWorkers: 'block' })
  let isGone = true
  // The flag is read at every request, so the same route first refuses the file and later lets it
  // through.
  await page.route(/\/assets\/Rechnungen-.*\.js/, (route) => (isGone ? route.abort() : route.continue()))
  await page.goto('/angebote?lang=en')
  const offers = page.getByRole('main').getByRole('button', { name: /^AN-/ })
  await offers.first().waitFor()
  const before = await offers.count()
  await page.getByRole('button', { name: 'New offer' }).click()
  await page.getByRole('button', { name: 'Create the offer' }).click()
  await expect(page).toHaveURL(/\/angebot\?/)

  await page.getByRole('link', { name: 'Invoices' }).click()
  await expect(page.getByRole('heading', { level: 1, name: 'This part could not be loaded' })).toBeVisible()
  await page.getByRole('link', { name: /^Offers/ }).click()
  // The new offer is still in the list, so the failed screen has cost the session nothing.
  await expect(offers).toHaveCount(before + 1)
  isGone = false
  // The same link works now without a reload: the failure was not kept.
  await page.getByRole('link', { name: 'Invoices' }).click()
  await expect(page.getByRole('heading', { level: 1, name: 'Invoices' })).toBeVisible()
})

test('a low window keeps every area of the rail in reach, and the places of a phone frame', async ({ page }) => {
  await page.setViewportSize({ width: 1366, height: 640 })
  const hit = (link: Element) => {
    // Runs inside the page and can use nothing from the test around it. The point lies 2 pixels
    // above the link's lower edge: for a link from 600 to 648 that is 646, outside a window of
    // 640, where no element is found and the answer is false. Something covering the link gives
    // false as well.
    const { x, y, width, height } = link.getBoundingClientRect()
    return link.contains(document.elementFromPoint(x + width / 2, y + height - 2))
  }
  for (const route of ['/start', '/heute-mobil']) {
    await page.goto(`${route}?lang=en`)
    const link = page.getByRole('navigation').getByRole('link', { name: /^Tuvi/ }).last()
    // The route is the message of a failure, since both passes share this line.
    expect(await link.evaluate(hit), route).toBe(true)
  }
})
