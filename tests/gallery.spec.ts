/*
 * Tries the building blocks on their gallery page, apart from any real screen: accessibility in
 * each theme and width, then holding, touching, overlays, keys and double clicks. The tests of the
 * stamp button share `openWithoutTime`, which stops the page's clock, so that a hold lasts exactly
 * as long as `runFor` says. The others run in real time.
 */
import { AxeBuilder } from '@axe-core/playwright'
import { expect, type Page, test } from '@playwright/test'

for (const theme of ['tag', 'nacht', 'draussen']) {
  // Three themes at two widths make six tests.
  for (const width of [1440, 390]) {
    test(`the blocks are accessible, ${theme} at ${width} px`, async ({ page }) => {
      await page.setViewportSize({ width, height: 900 })
      await page.emulateMedia({ reducedMotion: 'reduce' })
      await page.goto(`/bausteine?lang=de&theme=${theme}`)
      // The frame at the foot comes last.
      await page.getByRole('heading', { level: 1, name: 'Rahmen des Büros' }).waitFor()
      const { violations } = await new AxeBuilder({ page }).analyze()
      // Reduced to the rule and the markup it concerns, so that a failure prints what is needed to
      // find the element.
      expect(violations.map(({ id, nodes }) => [id, nodes.map(({ html }) => html)])).toEqual([])
    })
  }
}

/** Opens the gallery with its time standing still, so that a slow machine can't hold longer than a person does. */
async function openWithoutTime(page: Page) {
  // Installed before the page loads, so that its timers run on this clock from the start.
  await page.clock.install()
  await page.goto('/bausteine?lang=en')
  const stamp = page.getByRole('button', { name: 'Match, 1,284.01 €' })
  // The blocks further down come later, and move what stands above them.
  await page.getByRole('heading', { name: 'Office frame' }).waitFor()
  // The promise is mapped to undefined because the font set itself is nothing that `evaluate`
  // could usefully hand back.
  await page.evaluate(() => document.fonts.ready.then(() => undefined))
  // A trial click waits until the button is visible, still and uncovered, but does not press it.
  await stamp.click({ trial: true })
  // The clock can only be paused at a time still ahead of it; 3,600,000 ms, one hour, leaves ample
  // room.
  await page.clock.pauseAt(Date.now() + 3_600_000)
  return { stamp, toast: page.locator('.toast') }
}

test('only a completed hold stamps, and a key has to be pressed twice', async ({ page }) => {
  const { stamp, toast } = await openWithoutTime(page)
  const stamped = 'Stamped. Entry in the history.'

  // The clock stands still, so this press has no length and brings only the hint.
  await stamp.click()
  await expect(toast).toContainText('Hold the blue button to stamp')

  await stamp.hover()
  await page.mouse.down()
  await page.mouse.move(0, 0)
  // The same 800 ms complete the hold further down, so here it is leaving the button that prevents
  // the stamp.
  await page.clock.runFor(800)
  await page.mouse.up()
  await expect(toast).not.toContainText(stamped)

  await stamp.hover()
  await page.mouse.down()
  await expect(stamp).toHaveClass(/is-holding/)
  await page.clock.runFor(800)
  await expect(toast).toContainText(stamped)
  await page.mouse.up()

  await page.clock.resume()
  // Enter alone only asks for confirmation. Escape declines and returns the focus to the button,
  // from which Space twice then goes through with it.
  await stamp.press('Enter')
  await page.keyboard.press('Escape')
  await expect(stamp).toBeFocused()
  await stamp.press('Space')
  await expect(page.getByRole('button', { name: 'Yes, stamp' })).toBeFocused()
  await page.keyboard.press('Space')
  await expect(stamp).toBeFocused()
})

test('a finger that slides off the stamp button does not stamp', async ({ browser }) => {
  const page = await browser.newPage({ hasTouch: true, viewport: { width: 390, height: 844 } })
  const { stamp, toast } = await openWithoutTime(page)
  const screen = await page.context().newCDPSession(page)
  const touch = async (type: 'touchStart' | 'touchMove' | 'touchEnd', down: number) => {
    // Measured anew for each touch, since the page may have moved in between.
    const { x, y } = (await stamp.boundingBox()) ?? { x: 0, y: 0 }
    // The protocol wants an empty list of points when the last finger is lifted.
    const touchPoints = type === 'touchEnd' ? [] : [{ x: x + 40, y: y + down }]
    await screen.send('Input.dispatchTouchEvent', { type, touchPoints })
  }

  await touch('touchStart', 20)
  await expect(stamp).toHaveClass(/is-holding/)
  // From 20 to 200 px below the button's top edge, which is off the button.
  await touch('touchMove', 200)
  await expect(stamp).not.toHaveClass(/is-holding/)
  await page.clock.runFor(800)
  await touch('touchEnd', 0)
  await expect(toast).not.toContainText('Stamped.')

  // The finger may have scrolled the page: the button has to lie still, and free, before it is pressed again.
  await page.clock.resume()
  await stamp.click({ trial: true })
  // Time runs again, so the finger just rests until the hold completes by itself.
  await touch('touchStart', 20)
  await expect(toast).toContainText('Stamped.')
  await touch('touchEnd', 0)
  await page.close()
})

test('an overlay holds the focus, and gives it back however it is closed', async ({ page }) => {
  await page.goto('/bausteine?lang=en')
  const opener = page.getByRole('button', { name: 'Why this light?' })
  const dialog = page.getByRole('dialog')
  await opener.press('Enter')
  await expect(dialog).toBeVisible()
  // Three steps forward and three back; after each one, exactly one element inside the dialog has
  // to hold the focus.
  for (const key of ['Tab', 'Tab', 'Tab', 'Shift+Tab', 'Shift+Tab', 'Shift+Tab']) {
    await page.keyboard.press(key)
    await expect(dialog.locator(':focus')).toHaveCount(1)
  }
  await page.keyboard.press('Escape')
  await expect(dialog).toBeHidden()
  await expect(opener).toBeFocused()

  await opener.click()
  await dialog.getByRole('heading').hover()
  await page.mouse.down()
  await page.mouse.move(5, 5)
  // The press began inside and ends outside, which must not count as a click beside the dialog.
  // The next press begins and ends outside, and closes it.
  await page.mouse.up()
  await expect(dialog, 'a drag that began inside').toBeVisible()
  await page.mouse.down()
  await page.mouse.up()
  await expect(dialog).toBeHidden()
  await expect(opener).toBeFocused()
})

test('Escape closes one layer at a time', async ({ page }) => {
  await page.goto('/bausteine?lang=en')
  const sheet = page.locator('.bsheet')
  const palette = page.locator('#ov-cmd')
  await page.locator('.phone button.np').first().click()
  await page.keyboard.press('Control+k')
  await expect(palette.getByRole('combobox')).toBeFocused()
  await page.keyboard.press('Escape')
  await expect(palette).toBeHidden()
  await expect(sheet).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(sheet).toBeHidden()
})

test('a round is answered by keys, and an answer can be taken back', async ({ page }) => {
  await page.goto('/bausteine?lang=en')
  const place = page.locator('.round-count')
  await expect(place).toHaveText('1 of 3')
  await page.keyboard.down('1')
  // The key is still down: the answer counts on pressing, and only once however long it is held.
  await expect(place).toHaveText('2 of 3')
  await page.keyboard.up('1')
  await page.keyboard.press('2')
  await expect(place).toHaveText('3 of 3')
  await page.getByRole('button', { name: 'Undo' }).click()
  await expect(place).toHaveText('2 of 3')
  await expect(page.locator('.toast')).not.toHaveClass(/is-shown/)
})

test('a link that is followed points at nothing any more', async ({ page }) => {
  await page.goto('/bausteine?lang=en')
  const row = page.locator('#gallery-pointed')
  const plate = page.locator('a.plate')
  await plate.hover()
  await expect(row).toHaveClass(/is-pointed/)
  await plate.click()
  await expect(page).toHaveURL(/\/start/)
  // Moves the pointer away, so that it doesn't point at the link again when the page comes back.
  await page.mouse.move(0, 0)
  await page.goBack()
  await expect(row).not.toHaveClass(/is-pointed/)
})

test('a double click presses once, unless the button is meant for fast pressing', async ({ page }) => {
  await page.goto('/bausteine?lang=en')
  const bell = page.locator('.gallery').getByRole('button', { name: 'Notifications' })
  await bell.dblclick()
  await expect(bell).toHaveText('4')
  await page.getByRole('button', { name: 'Add' }).dblclick()
  // Both presses count here: 4 + 2 = 6.
  await expect(bell).toHaveText('6')
})
