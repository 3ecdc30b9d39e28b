/*
 * Follows receipts into the books in two ways: photographed on a phone, also while offline, and
 * typed in by hand at the office. The tests read the page's running text, such as the number of
 * photos or of receipts, before and after each step and after Undo. The two tests by hand start
 * from the same missing receipt, whose payment is €84.20. One enters a receipt that fits it, the
 * other changes the amount back and forth to see when the link to the payment holds.
 */
import { expect, test } from '@playwright/test'

test('a receipt photographed without a network waits on the phone, and what was read is filed', async ({
  page,
  context,
}) => {
  await page.setViewportSize({ width: 390, height: 844 })
  await page.goto('/beleg-mobil?lang=en')
  const main = page.getByRole('main')
  // Only name, type and size matter here, the content is zeros. The 1,840,000 bytes appear below
  // as 1.8 MB.
  const photo = { name: 'slip.jpg', mimeType: 'image/jpeg', buffer: Buffer.alloc(1_840_000) }
  await expect(main).toContainText('TANKHOF ELBE')
  await context.setOffline(true)
  const camera = page.getByLabel('Photograph another receipt')
  await camera.setInputFiles(photo)
  // The same file a second time is a second photo: nothing is merged, and the count becomes 2.
  await camera.setInputFiles(photo)
  await expect(main.getByText('Photo, 1.8 MB')).toHaveCount(2)
  // Undo takes back one photo, not both.
  await page.getByRole('button', { name: 'Undo' }).click()
  await expect(main.getByText('Photo, 1.8 MB')).toHaveCount(1)
  await context.setOffline(false)
  // The photo must outlive the page, so it can't be kept in the page's memory alone.
  await page.reload()
  await expect(main.getByText('Photo, 1.8 MB')).toHaveCount(1)

  await page.getByRole('radio', { name: /Gym light/ }).check()
  await page.getByRole('button', { name: 'Confirm and file' }).click()
  const filed = '€61.30, Vehicle, job Gym light flickers. It is in the office under Receipts.'
  await expect(main).toContainText(filed)
  // Undo brings the receipt back with its answers still given, as it is filed again without
  // choosing the job anew.
  await page.getByRole('button', { name: 'Undo' }).click()
  await expect(main).toContainText('TANKHOF ELBE')
  await page.getByRole('button', { name: 'Confirm and file' }).click()
  await expect(main).toContainText(filed)
  await page.getByRole('button', { name: 'See the next receipt' }).click()
  await expect(main).toContainText('BAUMARKT LÜTTMANN')
})

test('a receipt entered by hand counts once with the payment that lacked it, and can be taken back', async ({
  page,
}) => {
  await page.goto('/belege?id=rc-fehlt&lang=en')
  const month = page.getByRole('main')
  await page.getByRole('button', { name: 'Does not fit' }).click()
  await page.getByRole('button', { name: 'Add a receipt' }).click()
  await page.getByLabel('Supplier').fill('EG Nord')
  await page.getByLabel('Date of the receipt').fill('2026-09-29')
  // A decimal comma is accepted: 84,20 becomes the €84.20 of the choice below, which is then
  // already made.
  await page.getByLabel('Gross amount in euro').fill('84,20')
  await page.getByLabel('Category').selectOption('Material')
  await expect(page.getByRole('radio', { name: 'Yes: €84.20 on 29 Sep, Elektro-Großhandel Nord' })).toBeChecked()
  await page.getByRole('button', { name: 'Enter the receipt' }).click()
  await expect(month).toContainText('26 receipts')
  // The check before would also pass on "26 receipts, 1 missing", so the missing one is ruled out
  // separately.
  await expect(month).not.toContainText('26 receipts, 1 missing')
  await page.getByRole('button', { name: 'Undo' }).click()
  await expect(month).toContainText('25 receipts, 1 missing')
})

test('a receipt of another amount than its payment is entered only after a person said what it is', async ({
  page,
}) => {
  await page.goto('/belege?id=rc-fehlt&lang=en')
  await page.getByRole('button', { name: 'Enter it by hand' }).click()
  const dialog = page.getByRole('dialog')
  const amount = dialog.getByLabel('Gross amount in euro')
  const yes = dialog.getByRole('radio', { name: /Yes: €84.20/ })
  await dialog.getByLabel('Category').selectOption('Material')
  await expect(yes).toBeChecked()
  // Without a separator the digits are whole euros: 8420 is €8,420.00, not €84.20. The link to the
  // payment that was preselected is dropped, and the receipt can't be entered until a person
  // chooses.
  await amount.fill('8420')
  await expect(dialog).toContainText('€8,420.00 on the receipt, €84.20 on the account')
  await expect(dialog.getByRole('radio', { checked: true })).toHaveCount(0)
  await expect(dialog.getByRole('button', { name: 'Enter the receipt' })).toBeDisabled()
  await yes.check()
  await expect(dialog.getByRole('button', { name: 'Enter the receipt' })).toBeEnabled()
  // A choice made by hand holds for one amount only, so another wrong amount clears it again.
  await amount.fill('842')
  await expect(dialog.getByRole('radio', { checked: true })).toHaveCount(0)
  // With a point instead of a comma the amount fits once more, and the choice returns by itself.
  await amount.fill('84.20')
  await expect(yes).toBeChecked()
})
