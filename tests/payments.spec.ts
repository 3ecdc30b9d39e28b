/*
 * Matches a payment to its invoice, answers the questions of the monthly round, closes the month
 * and hands it over, then repeats part of the round by touch. The round's counter is what both
 * tests steer by: it tells which question the next key or finger will answer. In the long test
 * every stage opens the way for the next, as the month can close only after the last open question
 * is answered. Stamps are given in three ways here: a held key, Enter with a second confirmation,
 * and a finger that stays down.
 */
import { expect, type Page, test } from '@playwright/test'

const round = (page: Page) => page.locator('.round-count')

/** The key 1 holds a stamp as long as a finger would. */
async function holdKey(page: Page) {
  await page.keyboard.down('1')
  await page.waitForTimeout(900)
  await page.keyboard.up('1')
}

test('payments find their invoices, and the month is cleared, closed and handed over', async ({ page }) => {
  test.slow() // Each stamp is held for as long as a person holds it.
  await page.goto('/zahlungen?lang=en')
  await page.getByRole('button', { name: /^Review suggestions/ }).click()
  const sheet = page.getByRole('dialog')
  // Enter can't be held like a finger, so the stamp asks once more and the next button confirms
  // it.
  await sheet.getByRole('button', { name: 'Match, €1,284.01' }).press('Enter')
  await sheet.getByRole('button', { name: 'Yes, stamp' }).press('Enter')
  await expect(sheet.locator('.stamp')).toContainText('R-2026-0147')
  await page.keyboard.press('Escape')
  await expect(page.getByRole('row', { name: /Praxis am Markt/ })).toContainText('matched')

  await page
    .getByRole('navigation', { name: 'Areas' })
    .getByRole('link', { name: /^Month/ })
    .click()
  await page.getByRole('link', { name: /round/i }).first().click()
  await expect(round(page)).toHaveText('1 of 6')
  await holdKey(page)
  // Waiting for the counter makes sure that the next action meets the question it is meant for.
  await expect(round(page)).toHaveText('2 of 6')
  // Taken back, the payment is asked about again.
  await page.getByRole('button', { name: 'Undo' }).click()
  await expect(round(page)).toHaveText('1 of 6')
  // Six key actions follow for the six questions: 3, two holds, a short 1, a 2 and a last hold.
  // They end at 6 of 6 answered with one still open, which the single hold after "Look again"
  // settles.
  await page.keyboard.press('3')
  await holdKey(page)
  await holdKey(page)
  await page.keyboard.press('1')
  await page.keyboard.press('2')
  await holdKey(page)
  await expect(page.getByRole('main')).toContainText('6 of 6 answered. 1 is still open in September')

  await page.getByRole('button', { name: 'Look again' }).click()
  await holdKey(page)
  await expect(page.getByRole('main')).toContainText('the month can close')

  // The way on may be a button or a link, and either will do.
  await page
    .getByRole('button', { name: 'To the month close' })
    .or(page.getByRole('link', { name: 'To the month close' }))
    .click()
  await page.getByRole('button', { name: 'Close September 2026' }).press('Enter')
  await page.getByRole('button', { name: 'Yes, stamp' }).press('Enter')
  await expect(page.locator('.stamp')).toContainText('Month 2026-09')
  await page.getByRole('button', { name: /^Hand over to/ }).click()
  await expect(page.getByRole('dialog')).toContainText('Monatsabschluss September 2026')
  await page.getByRole('button', { name: 'Hand over now' }).click()
  await expect(page.getByRole('main')).toContainText('43 bookings, 26 files, 3 pages.')
})

test.describe('on a phone', () => {
  test.use({ viewport: { width: 390, height: 844 }, hasTouch: true, isMobile: true })

  test('a finger that held a stamp does not press what comes after it', async ({ page, context }) => {
    await page.goto('/runde?lang=en')
    // Playwright's own tap presses and lifts in one go. The browser's protocol sends the two
    // apart, so the page can change under a resting finger.
    const browser = await context.newCDPSession(page)
    for (const next of ['2 of 6', '3 of 6', '4 of 6']) {
      // Measured anew in each pass, since the next question may place its button elsewhere.
      const box = await page.locator('.round-answers .btn').first().boundingBox()
      if (!box) throw new Error('the stamp is out of sight')
      const finger = { x: box.x + box.width / 2, y: box.y + box.height / 2 }
      await browser.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [finger] })
      // The finger lifts only once the next question is there, so the release falls on new
      // content.
      await expect(round(page)).toHaveText(next)
      await browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
    }
    await expect(page.getByRole('status')).toContainText('Done: Payment €500.00')
    // Three touches lead from 1 to 4. A release that counted as a press would have moved the
    // counter further.
    await expect(round(page)).toHaveText('4 of 6')
  })
})
