import { AxeBuilder } from '@axe-core/playwright'
import { expect, test } from '@playwright/test'

for (const theme of ['tag', 'nacht', 'draussen']) {
  for (const width of [1440, 390]) {
    test(`the blocks are accessible, ${theme} at ${width} px`, async ({ page }) => {
      await page.setViewportSize({ width, height: 900 })
      await page.emulateMedia({ reducedMotion: 'reduce' })
      await page.goto(`/bausteine?lang=de&theme=${theme}`)
      await page.getByRole('heading', { level: 1, name: 'Bausteine' }).waitFor()
      const { violations } = await new AxeBuilder({ page }).analyze()
      expect(violations.map(({ id, nodes }) => [id, nodes.map(({ html }) => html)])).toEqual([])
    })
  }
}

test('only a completed hold stamps, and a key has to be pressed twice', async ({ page }) => {
  await page.goto('/bausteine?lang=en')
  const stamp = page.getByRole('button', { name: 'Match, 1,284.01 €' })
  const toast = page.locator('.toast')
  const stamped = 'Stamped. Entry in the history.'

  await stamp.click()
  await expect(toast).toContainText('Hold the blue button to stamp')

  await stamp.hover()
  await page.mouse.down()
  await page.mouse.move(0, 0)
  await page.waitForTimeout(800)
  await page.mouse.up()
  await expect(toast).not.toContainText(stamped)

  await stamp.hover()
  await page.mouse.down()
  await expect(toast).toContainText(stamped)
  await page.mouse.up()

  await stamp.press('Enter')
  await page.keyboard.press('Escape')
  await expect(stamp).toBeFocused()
  await stamp.press('Space')
  await expect(page.getByRole('button', { name: 'Yes, stamp' })).toBeFocused()
  await page.keyboard.press('Space')
  await expect(stamp).toBeFocused()
})

test('a round is answered by keys, and an answer can be taken back', async ({ page }) => {
  await page.goto('/bausteine?lang=en')
  const place = page.locator('.round-count')
  await expect(place).toHaveText('1 of 3')
  await page.keyboard.down('1')
  await expect(place).toHaveText('2 of 3')
  await page.keyboard.up('1')
  await page.keyboard.press('2')
  await expect(place).toHaveText('3 of 3')
  await page.getByRole('button', { name: 'Undo' }).click()
  await expect(place).toHaveText('2 of 3')
})
