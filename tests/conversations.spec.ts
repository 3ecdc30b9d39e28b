/*
 * Follows one conversation from the office to the customer's page. A note is written, undone and
 * noted again, then a point is agreed in a call and sent as a protocol. Both must stand in the
 * office's history, and only the agreed one on the customer's page.
 */
import { expect, test } from '@playwright/test'

test('what is agreed in a call reaches the client, and what is noted stays in the office', async ({ page }) => {
  await page.goto('/gespraeche?lang=en&id=th-praxis')
  const write = page.getByLabel('Note for the office')
  await write.fill('Ask Jonas about the Wednesday')
  await page.getByRole('button', { name: 'Note it' }).click()
  await expect(write).toHaveValue('')
  await page.getByRole('button', { name: 'Undo' }).click()
  // Undo gives the words back to the field, so that nothing has to be typed again.
  await expect(write).toHaveValue('Ask Jonas about the Wednesday')
  await page.getByRole('button', { name: 'Note it' }).click()
  await expect(write).toHaveValue('')

  // Without a text it offers the ready-made one, which can be changed before it goes.
  await page.getByRole('button', { name: 'To the customer: preview' }).click()
  await page.getByRole('button', { name: 'Change it first' }).click()
  await expect(write).toBeFocused()
  await expect(write).toHaveValue(/^Guten Tag Frau Lorenz,\n\nunser Angebot AN-2026-0031/)
  await write.fill('')

  // Without `exact`, a link whose name merely contains these words would match as well.
  await page.getByRole('main').getByRole('link', { name: 'Start a call', exact: true }).click()
  const note = page.getByLabel('Note a point')
  await note.fill('Mittwochs ab 13 Uhr')
  await note.press('Enter')
  await page.getByRole('button', { name: 'Protocol: preview and send' }).click()
  await page.getByRole('dialog').getByRole('button', { name: 'Send now' }).click()
  // The point that was sent has left the open ones.
  await expect(page.getByText('Nothing agreed yet.')).toBeVisible()

  await page.getByRole('button', { name: 'Hang up' }).click()
  const history = page.getByRole('list', { name: 'History of the conversation' })
  await expect(history).toContainText('- Mittwochs ab 13 Uhr')
  await expect(history).toContainText('Ask Jonas')

  await page.getByRole('link', { name: 'Customer’s page' }).click()
  await expect(page.getByText('- Mittwochs ab 13 Uhr')).toHaveCount(1)
  // An absence would also hold on a page that is still empty; the check above has first waited for
  // the customer's page to show its content.
  await expect(page.getByText('Ask Jonas')).toHaveCount(0)
})
