/*
 * Talks to the assistant from a drawer, on a phone and on its full page, and checks the consent
 * that it depends on. What a key or a link sets off depends on the state before it: an open list,
 * a commission that is running, a consent that was withdrawn. So each step waits for the visible
 * result of the last one. Undo and going back are tried as well, because neither may repeat or
 * lose an answer.
 */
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
  // What follows is typed to the page, not to the field, so the field must have the focus once the
  // introduction is gone.
  await expect(field).toBeFocused()
  await page.keyboard.type('@prax')
  await page.keyboard.press('ArrowUp')
  // While the list is open, Enter takes the chosen entry and doesn't send.
  await page.keyboard.press('Enter')
  await expect(drawer.getByRole('button', { name: 'Remove Praxis am Markt' })).toBeVisible()
  // The list has closed, and the same key now sends. The record alone is enough as a question.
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
  // Found by a text that the message has before and after the answer, so one locator serves both
  // states.
  const payment = page.getByRole('listitem').filter({ hasText: 'A payment fits' })
  await expect(payment).toContainText('You: It is in the round for the month close, as the first item.')
  await page.getByRole('button', { name: 'Undo' }).click()
  // The button's return shows that the message can be answered again, not merely that the answer
  // is hidden.
  await expect(payment.getByRole('button', { name: 'Put it in the round' })).toBeVisible()
})

test('a commission comes from the palette, never from a link', async ({ page }) => {
  const commission = 'Prepare the close of the month'
  await page.goto('/mappe?lang=en')
  await page.getByRole('heading', { level: 1 }).waitFor()
  await page.keyboard.press('Control+k')
  await page.getByRole('combobox').fill(commission)
  await page.keyboard.press('Enter')
  const main = page.getByRole('main')
  // The commission is already under way, so asking again points to the running one and leaves the
  // field empty.
  await expect(page.locator('.toast')).toContainText('This commission is running already: K-2026-0093.')
  await expect(main.getByRole('combobox')).toHaveValue('')
  await main.getByRole('button', { name: 'I photograph it' }).click()
  await expect(main).toContainText('Status: 5 of 5, the package is ready')
  await page.getByRole('button', { name: 'Undo' }).click()
  // One press led to 5 of 5, and one Undo has to go all the way back to 3 of 5.
  await expect(main).toContainText('Status: 3 of 5, waiting for you')

  // The question isn't behind it any more: going back doesn't ask it again.
  await page.goBack()
  await expect(page.getByRole('tab', { name: /^Messages/ })).toHaveAttribute('aria-selected', 'true')
  await page.goBack()
  await expect(page).toHaveURL(/mappe/)

  // The text contains spaces and has to be encoded to travel in the address.
  await page.goto(`/tuvi?lang=en&frage=${encodeURIComponent(commission)}`)
  // A link only fills the field, where the palette set the commission off. A person still has to
  // send it.
  await expect(main.getByRole('combobox')).toHaveValue(commission)
  // The text leaves the address once it is taken over, so a reload or a step back can't bring it
  // in again.
  await expect(page).not.toHaveURL(/frage/)
  await expect(page.getByRole('tab', { name: /^Messages/ })).toHaveAttribute('aria-selected', 'true')
})

test('the owner withdraws the consent to the language model, and stamps it anew', async ({ page }) => {
  await page.goto('/pruefhilfe?lang=en')
  const main = page.getByRole('main')
  await page.getByRole('button', { name: 'Withdraw the consent' }).click()
  await expect(main).toContainText('Rules and check model chosen')
  await page.getByRole('button', { name: 'With Tuvi' }).click()
  // Without the consent the choice is refused with a reason. The same click succeeds at the end.
  await expect(page.locator('.toast')).toContainText('Tuvi needs the consent of the owner.')
  await page.getByRole('button', { name: 'Give the consent' }).click()
  const dialog = page.getByRole('dialog')
  await dialog.getByRole('button', { name: 'Give the consent' }).press('Enter')
  await dialog.getByRole('button', { name: 'Yes, stamp' }).press('Enter')
  await expect(dialog.locator('.stamp')).toContainText('Elif Aydın, owner')
  // An exact match, because a search for part of a text would also find longer ones that contain
  // this word.
  await dialog.getByText('Close', { exact: true }).click()
  await page.getByRole('button', { name: 'With Tuvi' }).click()
  await expect(main).toContainText('With Tuvi chosen')
})
