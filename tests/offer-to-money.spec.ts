/*
 * Takes one offer through the browser from the dialog that creates it to the invoice its client
 * sees, and checks the printed form of another, finished order. The first test is a single chain:
 * each step works on the record that the step before left, so the steps can't change places. The
 * numbers it expects, an-0033 and then R-2026-0149, follow from the records the page starts with.
 * The second test opens its order by address and needs nothing from the first.
 */
import { expect, type Locator, type Page, test } from '@playwright/test'

/** A binding decision is taken by holding the blue button. */
async function stamp(page: Page, button: Locator) {
  // The mouse presses wherever the pointer is, so it has to be on the button before it goes down.
  await button.hover()
  await page.mouse.down()
  await page.waitForTimeout(900)
  await page.mouse.up()
}

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name })

test('an offer becomes money: written, sent, confirmed, billed and shown to the client', async ({ page }) => {
  await page.goto('/angebote?lang=en')
  // Many people click twice: that opens one dialog, and leaves it open.
  await button(page, 'New offer').dblclick()
  const newOffer = page.getByRole('dialog')
  await newOffer.getByRole('combobox').selectOption({ label: 'Praxis am Markt' })
  await newOffer.getByRole('button', { name: 'Create the offer' }).click()
  await expect(page).toHaveURL(/\/angebot\?.*id=an-0033/)

  // Keys go to whatever has the focus: without this wait the typed word could land outside the
  // field.
  await expect(page.getByLabel('Add a line from Services and prices')).toBeFocused()
  await page.keyboard.type('surge')
  await page.keyboard.press('Enter')
  await button(page, 'Take over into the offer').click()
  await button(page, 'Preview and send').click()
  await button(page, 'Send now').click()

  const openFromRail = (name: RegExp) =>
    page.getByRole('navigation', { name: 'Areas' }).getByRole('link', { name }).click()
  await openFromRail(/^Offers/)
  await button(page, /AN-2026-0033/).click()
  await page.getByRole('link', { name: 'The client’s page' }).click()
  await page.getByLabel('Your name').fill('Şule Lorenz')
  await stamp(page, button(page, 'Confirm the offer, €224.91'))
  await expect(page.getByText('by Şule Lorenz, 5 Oct 2026')).toBeVisible()

  await page.goBack()
  await button(page, 'Write the invoice').click()
  // The invoice is for a part, €89.96 of the €224.91 confirmed, and can't be issued until a
  // service period is chosen.
  await expect(button(page, 'Issue, €89.96')).toBeDisabled()
  await page.getByLabel('Service period').selectOption({ index: 1 })
  await button(page, 'Issue, €89.96').click()
  // The same name stands on the page and in the dialog. Only the one in the dialog is held like a
  // stamp, hence the narrower search.
  await stamp(page, page.getByRole('dialog').getByRole('button', { name: 'Issue, €89.96' }))
  await button(page, 'To the sheet').click()
  await expect(page.getByRole('main')).toContainText('R-2026-0149')

  await openFromRail(/^Invoices/)
  await button(page, /R-2026-0149/).click()
  await page.getByRole('link', { name: 'The client’s page' }).click()
  await expect(page.getByRole('heading', { level: 1 })).toHaveText('Your invoice')
  await expect(page.getByRole('main')).toContainText('€89.96')
  await expect(page.locator('.paycode svg')).toBeVisible()
})

test('a printed order has its stamp on the page of its lines', async ({ page }) => {
  await page.goto('/bestaetigung?id=an-0029&lang=de')
  await expect(page.getByRole('table', { name: 'Positionen des Angebots' })).toBeVisible()
  const pdf = await page.pdf({ preferCSSPageSize: true })
  // Latin-1 turns each byte into one character, so the binary parts of the file do no harm. The
  // word boundary keeps "/Type /Pages", the node above the pages, out of the count.
  expect(pdf.toString('latin1').match(/\/Type \/Page\b/g)).toHaveLength(1)
  // Making the PDF leaves the open page in its screen form, so print has to be switched on before
  // visibility is checked.
  await page.emulateMedia({ media: 'print' })
  await expect(page.getByText('Bestätigt', { exact: true }).filter({ visible: true })).toHaveCount(1)
})
