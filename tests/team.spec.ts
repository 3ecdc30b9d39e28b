/*
 * Plays the owner of a team who invites a person, grants a right, hands over tasks for some days
 * and withdraws a guest's access. In the first test the order matters: closing the month can be
 * handed over only after the office has been given that right. Results are read where others would
 * see them, in the totals, the person's row and the details beside it.
 */
import { expect, test } from '@playwright/test'

test('the owner invites somebody, and hands the close of the month over once a right is given', async ({ page }) => {
  await page.goto('/team?lang=en')
  const button = (name: string) => page.getByRole('button', { name })
  const dialog = page.getByRole('dialog')

  await button('Invite a person').click()
  await page.keyboard.insertText('Nora@Weber')
  await page.keyboard.press('Enter')
  await expect(page.getByText('This is not an e-mail address')).toBeVisible()
  // Typed without clicking into the field again: the refused address and the focus must both have
  // stayed, so that the ending completes it.
  await page.keyboard.insertText('.example')
  await page.keyboard.press('Enter')
  await expect(page.getByRole('main')).toContainText('4 people, 1 invited, 1 guest')

  await button('Hand-over').click()
  // Nobody can take this task over yet. The same box is ticked further down, once the right is
  // given.
  await expect(dialog.getByRole('checkbox', { name: 'Close the month' })).toBeDisabled()
  // Entered only here, before the dialog is closed. The details at the end still show "Course", so
  // closing must keep what was typed.
  await dialog.getByLabel('Reason').fill('Course')
  await page.keyboard.press('Escape')
  await page.getByRole('checkbox', { name: 'Office: close the month' }).click()
  await button('Hand-over').click()
  await dialog.getByRole('combobox').selectOption('Rieke Vogt, Office')
  await expect(dialog).toContainText('Rieke Vogt is away from 7 Oct to 16 Oct')
  await dialog.getByRole('checkbox', { name: 'Close the month' }).check()
  await dialog.getByLabel('Until').fill('2026-10-18')
  await dialog.getByRole('button', { name: 'Hand over 6' }).click()
  await expect(page.getByRole('row', { name: 'EA Elif Aydın' })).toContainText('Rieke Vogt, once accepted')
  await expect(page.getByRole('complementary', { name: 'The chosen person' })).toContainText(
    'Course from 12 Oct to 18 Oct',
  )
})

test('nothing says any more that a guest reads along whose access was withdrawn', async ({ page }) => {
  await page.goto('/team?lang=en&id=p-kl')
  const details = page.getByRole('complementary', { name: 'The chosen person' })
  await expect(details).toContainText('reads along')
  await page.getByRole('button', { name: 'Withdraw access' }).click()
  await expect(details).toContainText('Link withdrawn on 5 Oct 2026')
  await expect(details).not.toContainText('reads along')
  await page.getByRole('link', { name: 'Back to work' }).click()
  // The name has to be gone from the link on another screen too, not just from the details.
  await expect(page.getByRole('link', { name: 'Team and guests' })).not.toContainText('Lenz')
})
