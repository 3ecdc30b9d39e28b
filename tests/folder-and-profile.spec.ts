/*
 * Covers two ways in which the firm shows itself to others: a folder shared by a link, and a
 * published profile. In both, what is entered on one side is looked for on the other: the
 * recipient in the details of the shared folder, the visitor's request in the office's list.
 */
import { expect, test } from '@playwright/test'

test('papers go out by a link that is taken back, and to somebody new', async ({ page }) => {
  await page.goto('/mappe?lang=en')
  const button = (name: string | RegExp) => page.getByRole('button', { name })
  const dialog = page.getByRole('dialog')
  const details = page.getByRole('complementary', { name: 'The selected paper' })

  await button(/^Share the folder/).click()
  await expect(dialog).toContainText('Jörg Petersen asks for 4 papers')
  await dialog.getByRole('button', { name: /^Send/ }).click()
  await expect(details).toContainText('Shared, not opened yet')
  // The link has to be taken back first; the second round then goes to another address.
  await button('Take the link back').click()
  await button('Share again').click()

  await dialog.getByRole('combobox').selectOption('Another address')
  await dialog.getByRole('checkbox', { name: 'Share Business registration' }).check()
  // A chosen paper is not enough: sending stays closed while the recipient has neither name nor
  // address.
  await expect(dialog.getByRole('button', { name: /^Send/ })).toBeDisabled()
  await dialog.getByLabel('Name of the recipient').fill('Mia Roth')
  await dialog.getByLabel('E-mail of the recipient').fill('roth@city.example')
  // Closing the dialog must not lose what was typed. Nothing is filled in again, yet the send
  // below goes to the same recipient.
  await page.keyboard.press('Escape')
  await button('Share again').click()
  await expect(dialog).not.toContainText('Treppenhausbeleuchtung')
  await dialog.getByRole('button', { name: /^Send/ }).click()
  await expect(details.getByRole('heading', { level: 2 })).toHaveText('Shared with Mia Roth')
})

test('the published profile brings a request into the office', async ({ page }) => {
  await page.goto('/profil?lang=en')
  await page.getByRole('button', { name: 'English' }).click()
  await page.getByLabel('Line under the name').fill('Electricians by the harbour')
  await expect(page.getByRole('region', { name: 'Preview' })).toContainText('Electricians by the harbour, since 2015')
  await page.getByRole('button', { name: 'Save draft' }).click()
  await page.getByRole('button', { name: 'Publish 3' }).click()
  await page.getByRole('link', { name: 'View page' }).click()

  await page.setViewportSize({ width: 390, height: 844 })
  await expect(page.getByRole('main')).toContainText('Electricians by the harbour, since 2015')
  await page.getByRole('button', { name: 'Send a request' }).click()
  // Typed without choosing a field, so opening the form has to put the focus where the request is
  // written.
  await page.keyboard.type('Two sockets in the hall.')
  await page.getByLabel('Your name').fill('Ben Kaya')
  await page.getByLabel('E-mail address').fill('ben@kaya.example')
  // Enter in the last field sends the form, without its button.
  await page.keyboard.press('Enter')
  await expect(page.getByText('You get a copy by e-mail.')).toBeInViewport()

  await page.goBack()
  await expect(page.getByRole('listitem').filter({ hasText: 'Ben Kaya, 5 Oct' })).toContainText('ben@kaya.example')
})
