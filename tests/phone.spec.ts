/*
 * Checks on a small touch screen that links lead where they should and that what a person needs
 * next is in sight without scrolling. Each test opens its own address and depends on no other.
 * Most of the checks are about position rather than presence: an element that exists but lies
 * below the edge of the window fails them.
 */
import { expect, test } from '@playwright/test'

// Holds for every test of the file. The low height of 664 is what puts the checks of the visible
// area to work.
test.use({ viewport: { width: 390, height: 664 }, hasTouch: true, isMobile: true })

test('on a phone the mark leads from the office back to the screens for the field', async ({ page }) => {
  await page.goto('/heute-mobil?lang=en')
  await page.getByRole('link', { name: /overdue/ }).tap()
  await expect(page).toHaveURL(/\/rechnungen/)
  await page.getByRole('link', { name: 'Kavold Parvi' }).tap()
  await expect(page).toHaveURL(/\/heute-mobil/)
})

test('a link brings the details of its record into view, and Back leads to where one was', async ({ page }) => {
  await page.goto('/start?lang=en')
  // A locator is looked up afresh at each use, so after going back it finds the link in the list
  // as it is then.
  const offer = page.getByRole('main').locator('a[href^="/angebote?id="]').first()
  await offer.tap()
  await expect(page.getByRole('complementary').getByRole('heading', { name: /^AN-/ })).toBeInViewport()
  await page.goBack()
  await expect(offer).toBeInViewport()
})

test('the button of a long dialog stays in reach, also above a keyboard that lies over the window', async ({
  page,
}) => {
  await page.goto('/kunden?lang=en')
  await page.getByRole('button', { name: 'Add a customer' }).tap()
  const create = page.getByRole('button', { name: 'Add the customer' })
  // A ratio of 1 asks for the whole button. Without it a single visible edge would be enough.
  await expect(create).toBeInViewport({ ratio: 1 })
  await page.evaluate(() => {
    // An own property hides the built-in height, which can't be assigned. The window itself stays
    // 664 high, as with a keyboard laid over it, and the event has to be sent by hand because
    // nothing was really resized.
    Object.defineProperty(visualViewport, 'height', { value: 360 })
    visualViewport?.dispatchEvent(new Event('resize'))
  })
  const foot = () => create.boundingBox().then((box) => box && box.y + box.height)
  // The lower edge is y plus height: a button 48 high at 300 ends at 348 and passes. It is polled
  // because the dialog may move only after the event.
  await expect.poll(foot).toBeLessThan(360)
})

test('from a draft one gets to all requests and drafts', async ({ page }) => {
  await page.goto('/angebot-mobil?lang=en')
  await expect(page.getByRole('button', { name: /Take over all/ })).toBeVisible()
  await page.getByRole('link', { name: 'Another offer' }).tap()
  await expect(page.getByRole('heading', { name: 'What do you write an offer for?' })).toBeVisible()
  await page.getByRole('link', { name: /AN-2026-0032/ }).tap()
  await expect(page.getByRole('button', { name: /Take over all/ })).toBeVisible()
})

test('the stamp that cancels an invoice is in sight with the reason that it prints', async ({ page }) => {
  await page.goto('/rechnung?id=inv-0147&lang=en')
  await page.getByRole('button', { name: 'Cancel the invoice' }).tap()
  await expect(page.getByRole('button', { name: 'Issue the cancellation invoice' })).toBeInViewport({ ratio: 1 })
  await expect(page.getByLabel(/^Reason/)).toBeInViewport({ ratio: 1 })
})

test('the preview of a reminder opens at that reminder', async ({ page }) => {
  await page.goto('/rechnungen?tab=reminders&lang=en')
  await page.getByRole('button', { name: 'Read the last step' }).tap()
  await page.getByRole('button', { name: 'Open the preview' }).tap()
  const dialog = page.getByRole('dialog')
  await expect(dialog.getByRole('heading', { name: /R-2026-0119/ })).toBeFocused()
  await expect(dialog.getByRole('button', { name: 'Send the 2nd reminder' })).toBeInViewport({ ratio: 1 })
})
