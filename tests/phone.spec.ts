import { expect, test } from '@playwright/test'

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
  await expect(create).toBeInViewport({ ratio: 1 })
  await page.evaluate(() => {
    Object.defineProperty(visualViewport, 'height', { value: 360 })
    visualViewport?.dispatchEvent(new Event('resize'))
  })
  const foot = () => create.boundingBox().then((box) => box && box.y + box.height)
  await expect.poll(foot).toBeLessThan(360)
})
