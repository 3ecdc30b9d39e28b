/*
 * Holds the English words of the empty screens, and with them the shape of the dictionary: the
 * German and Turkish sets and `emptyWords` take their type from `emptyEn`. A key is therefore
 * added, renamed or removed here first, and the other languages follow. The keys of an area begin
 * with its name in `emptyAreaTarget`, as `offers` does in `offersTitle`, since `EmptyBoard` puts
 * them together at run time.
 */
import type { Words } from '@kavold/ui/core'

/**
 * `as const` keeps the texts as literal types, and `satisfies` checks them against `Words` without
 * widening them to it. `lead` shows only under the heading, so it is missing on the phone and
 * wherever the heading is turned off. `offersAct`, `monthAct` and `todayAct` read alike but stay
 * separate keys, because the first two lead to `/angebot` and the third to `/angebot-mobil`.
 */
export const emptyEn = {
  lead: 'A new workspace: the one next step, and a sample.',
  offersTitle: 'The first offer',
  offersText:
    'An offer is a sheet with lines from your price list. Your client confirms it on a page without an account; it becomes the job and the invoice.',
  offersAct: 'Write an offer',
  invoicesTitle: 'The first invoice',
  invoicesText:
    'An invoice comes from a confirmed offer or is written freely, with a running number and your stamp. There is none yet.',
  invoicesAct: 'Write an invoice',
  paymentsTitle: 'Connect the business account',
  paymentsText:
    'Payments come from the account, read only. Tuvi suggests which invoice a payment settles; it is matched with your stamp.',
  paymentsAct: 'Connect the account',
  receiptsTitle: 'Capture the first receipt',
  receiptsText:
    'Photograph a receipt on the day of the expense or forward it by email. Kavold Parvi reads it, you confirm.',
  receiptsAct: 'Photograph a receipt',
  monthTitle: 'The first month',
  monthText:
    'The month closes once invoices, payments and receipts are there. Until then nothing here is open and nothing is done.',
  monthAct: 'Write an offer',
  customersTitle: 'The first client',
  customersText:
    'A name, an address, a contact: an offer needs no more. Bring an existing list as soon as you have it.',
  customersAct: 'Add a client',
  servicesTitle: 'The price list',
  servicesText: 'Hourly rate, day rate, flat fee or item. The template of your trade brings a start that you change.',
  servicesAct: 'Choose a template',
  papersTitle: 'The firm’s first paper',
  papersText: 'Trade registration, insurance, certificates: what clients ask for lies here with its expiry date.',
  papersAct: 'To the folder',
  talkTitle: 'The first conversation',
  talkText: 'A conversation belongs to a record: an offer, an invoice, a client. It starts where the record is.',
  talkAct: 'To the offers',
  tuviTitle: 'Tuvi has nothing to report yet',
  tuviText: 'Tuvi gets in touch when a rule or a task of yours asks for it. In a new workspace nothing is due yet.',
  tuviAct: 'Check aid and Tuvi',
  todayTitle: 'Nothing rings today',
  todayText:
    'What waits for you stands here in the order of the money, as soon as there are offers, invoices and payments.',
  todayAct: 'Write an offer',
  roundTitle: 'The round has nothing to put to you',
  roundText: 'The round puts to you one at a time what rings. In a new workspace nothing rings yet.',
  roundAct: 'To Start',
  sampleTitle: 'Sample: a sample firm',
  sampleSub: 'This is how the board looks after three months',
  sampleNote: 'A sample is always marked as a sample and goes with your first records.',
} as const satisfies Words
