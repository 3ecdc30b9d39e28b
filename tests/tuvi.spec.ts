import { expect, test } from '@playwright/test'

test('the assistant answers about a record that was named with the keyboard', async ({ page }) => {
  await page.goto('/angebote?lang=en&id=an-0031')
  await page.getByRole('heading', { level: 1 }).waitFor()
  await page.keyboard.press('w')
  const drawer = page.getByRole('dialog', { name: 'Tuvi' })
  await expect(drawer).toContainText('You are at offer AN-2026-0031, Praxis am Markt.')
  await page.keyboard.press('Enter')
  await expect(drawer.getByText('Tuvi introduces itself')).toBeHidden()

  const field = drawer.getByRole('combobox')
  await expect(field).toBeFocused()
  await page.keyboard.type('@prax')
  await page.keyboard.press('ArrowUp')
  await page.keyboard.press('Enter')
  await expect(drawer.getByRole('button', { name: 'Remove Praxis am Markt' })).toBeVisible()
  await page.keyboard.press('Enter')
  await expect(drawer).toContainText('This is on record for Praxis am Markt:')

  // Escape closes one layer at a time.
  await page.keyboard.type('@')
  await expect(drawer.getByRole('listbox')).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(drawer.getByRole('listbox')).toBeHidden()
  await page.keyboard.press('Escape')
  await expect(drawer).toBeHidden()
})

test('a message is answered on the phone, and the answer taken back', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 844 })
  await page.goto('/tuvi-mobil?lang=en')
  await page.getByRole('button', { name: 'Put it in the round' }).click()
  await page.getByRole('button', { name: 'Unlock and read' }).click()
  const payment = page.getByRole('listitem').filter({ hasText: 'A payment fits' })
  await expect(payment).toContainText('You: It is in the round for the month close, as the first item.')
  await page.getByRole('button', { name: 'Undo' }).click()
  await expect(payment.getByRole('button', { name: 'Put it in the round' })).toBeVisible()
})
