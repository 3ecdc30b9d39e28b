/*
 * Checks what a person relies on who works by keys, by ear or in forced colours: where the focus
 * goes after an action, what the live regions hold, and whether lights and edges can still be told
 * apart.
 */
import { expect, test } from '@playwright/test'

test('the round says which question comes next, after a stamp by key too', async ({ page }) => {
  await page.goto('/runde?lang=en')
  const first = page.getByRole('group', { name: 'Which invoice? +€357.00, 1 of 6' })
  await first.getByRole('button', { name: /hold$/ }).press('Enter')
  // Goes to whatever holds the focus after the first Enter, so a confirmation that took no focus
  // would fail here.
  await page.keyboard.press('Enter')

  const second = page.getByRole('group', { name: /^A cent is short \+€1,189.99, 2 of 6$/ })
  await expect(second.getByRole('button', { name: /hold$/ })).toBeFocused()
  await expect(page.getByRole('status').filter({ hasText: 'Stamp set.' })).toBeAttached()
  await expect(page.locator('[aria-live]').filter({ hasText: '2 of 6. Payment on 24 Sep from Kanzlei' })).toBeAttached()
  await page.keyboard.press('j')
  await expect(page.getByRole('group', { name: /3 of 6$/ })).toBeFocused()
})

test('a save by key keeps the focus in the work, though its button can no longer be pressed', async ({ page }) => {
  await page.goto('/hinweise-einstellungen?lang=en')
  await page.getByRole('checkbox', { name: 'Money on the phone' }).press('Space')
  await page.getByRole('button', { name: 'Save' }).press('Enter')
  await expect(page.getByRole('main')).toBeFocused()
})

test('in forced colours each light keeps its own, and a dialog has an edge', async ({ page }) => {
  await page.emulateMedia({ forcedColors: 'active' })
  await page.goto('/zahlungen?lang=en')
  const lamp = (state: string) => page.locator(`main .light[data-s="${state}"]`).first()
  const glass = (state: string) => lamp(state).evaluate((light) => getComputedStyle(light).background)
  const glasses = await Promise.all(['ok', 'stop', 'sug', 'unk'].map(glass))
  // A set drops equal values, so its size is 4 only if the four backgrounds all differ.
  expect(new Set(glasses).size).toBe(glasses.length)

  await page.keyboard.press('?')
  const edge = page.getByRole('dialog').locator('.dialog')
  const ink = await page.evaluate(() => getComputedStyle(document.body).color)
  // The edge is compared with the computed text colour of the body, so the test holds whichever
  // colours the system forces.
  await expect(edge).toHaveCSS('box-shadow', `${ink} 0px 0px 0px 2px`)
})
