/*
 * Works through the start list and the board of jobs as a person would, by mouse, keys and finger.
 * One payment is matched in a sheet and has to leave the list; one card is held over a column
 * without moving house, and another is carried onto an offer. The touch test speaks to the
 * browser's own protocol, since a drag needs separate start, move and end events.
 */
import { expect, test } from '@playwright/test'

test('a payment that waits on Start is matched beside the list, and leaves it', async ({ page }) => {
  test.slow() // The pane and the sheet come after the list.
  await page.goto('/start?lang=en')
  const list = page.locator('#start-heute')
  const chosen = page.getByRole('complementary', { name: 'The chosen row' })
  const payment = list.getByRole('button', { name: /Payment from Praxis am Markt/ })
  await payment.click()
  await chosen.getByRole('button', { name: 'Match: open the sheet' }).click()
  const sheet = page.getByRole('dialog')
  await sheet.getByRole('button', { name: 'Match, €1,284.01' }).press('Enter')
  await sheet.getByRole('button', { name: 'Yes, stamp' }).press('Enter')
  await expect(sheet.locator('.stamp')).toContainText('R-2026-0147')
  await page.keyboard.press('Escape')
  await expect(payment).toHaveCount(0)
  // The matched row was the chosen one, so the choice has to pass to another row.
  await expect(list.locator('[aria-current=true]')).toContainText('Café Marlene confirmed')
  await expect(page.getByRole('main')).toContainText('Ten things are waiting for you today')
})

test('a job is held over another column by keys, and says what makes that column true', async ({ page }) => {
  await page.goto('/vorgaenge?lang=en')
  const card = page.getByRole('link', { name: /AN-2026-0031/ })
  await card.focus()
  // Shift stays down over both arrows, so the card travels two columns in one hold, and letting go
  // drops it.
  await page.keyboard.down('Shift')
  await page.keyboard.press('ArrowRight')
  await page.keyboard.press('ArrowRight')
  await page.keyboard.up('Shift')
  await expect(page.getByRole('status')).toContainText('The column “In progress” becomes true through')
  await expect(page).toHaveURL(/\/vorgaenge/)
})

test.describe('on a phone', () => {
  test.use({ viewport: { width: 390, height: 844 }, hasTouch: true, isMobile: true })

  test('a finger carries a request to the offers, which begins its offer', async ({ page, context }) => {
    await page.goto('/vorgaenge?lang=en')
    const from = await page.getByRole('button', { name: /Kita Ottensen/ }).boundingBox()
    const to = await page.getByRole('link', { name: /AN-2026-0032/ }).boundingBox()
    // `boundingBox` gives null for an element that is not visible, and the drag needs both places.
    if (!from || !to) throw new Error('the cards are out of sight')
    const browser = await context.newCDPSession(page)
    const finger = (type: 'touchStart' | 'touchMove', y: number) =>
      browser.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x: 200, y }] })
    await finger('touchStart', from.y + 20)
    // The finger waits until the card is held; a move sent earlier could be taken for scrolling.
    await expect(page.locator('.is-held')).toBeVisible()
    // Only the height changes, x stays at 200, so the way to the other card is straight up or
    // down.
    await finger('touchMove', to.y + 20)
    await expect(page.locator('.is-over')).toContainText('AN-2026-0032')
    await browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
    await expect(page).toHaveURL(/\/angebot\?id=an-0033/)
  })
})
