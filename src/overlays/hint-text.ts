/*
 * Turns a hint into a title, a line of detail and, for some kinds, the words of a button. The kind
 * selects a case, which formats the facts of the hint and puts them into the translated sentences.
 * The function reads no clock and no world; the day, language and formats all come in as
 * arguments.
 */
import type { Translator } from '@kavold/ui/core'
import { dayLabel, type Format } from '../blocks/format'
import { type CivilDate, stampClock, stampDate } from '../data/values/dates'
import type { Hint } from '../data/views/hints/hint-kinds'
import type { hintWords } from './hints.i18n'

interface HintText {
  readonly title: string
  readonly meta: string
  /** What the hint's button says. Some hints only tell. */
  readonly action?: string
}

/** A hint in words. */
export function hintText(hint: Hint, t: Translator<typeof hintWords.en>, format: Format, today: CivilDate): HintText {
  // Joins the day and the time of an event. On the same day '08:44' gives 'today 08:44'. An empty
  // time would leave a space at the end, which `trimEnd` takes off, so only 'today' is left.
  const when = (day: CivilDate, time: string) =>
    `${dayLabel(day, today, { today: t('today'), yesterday: t('yesterday') }, format)} ${time}`.trimEnd()

  // There is no default case. As each case returns, a new kind of hint without a case here fails
  // the type check instead of showing up without words.
  switch (hint.kind) {
    case 'match': {
      const { cents, on, payer, invoice } = hint.facts
      return {
        title: t('title_match', { money: format.money(cents) }),
        meta: t('meta_match', { payer, date: format.date(on), invoice }),
        action: t('act_open'),
      }
    }
    case 'reminders':
      return {
        title: t('title_reminders', { count: hint.facts.count }),
        meta: t('meta_reminders', { names: hint.facts.names }),
        action: t('act_view'),
      }
    case 'incompleteInvoice': {
      // A deposit changes only the title; the detail line with the amount and what is missing is
      // the same for both.
      const { customer, cents, missing, deposit } = hint.facts
      return {
        title: t(deposit ? 'title_incompleteDeposit' : 'title_incompleteInvoice', { customer }),
        meta: t('meta_incomplete', { money: format.money(cents), missing }),
        action: t('act_open'),
      }
    }
    case 'closeMonth': {
      // The month goes into the title, where it needs formatting. What remains are plain counts
      // that the sentence takes under their own names, so renaming a field in the facts means
      // renaming it in the words too.
      const { month, ...openItems } = hint.facts
      return {
        title: t('title_closeMonth', { month: format.month(month) }),
        meta: t('meta_closeMonth', openItems),
        action: t('act_round'),
      }
    }
    case 'overdueInvoice': {
      const { number, customer, days, cents } = hint.facts
      return {
        title: t('title_overdueInvoice', { number }),
        meta: t('meta_overdueInvoice', { customer, days, money: format.money(cents) }),
        action: t('act_open'),
      }
    }
    case 'offerNotConfirmed': {
      // The count is called `opens` in the facts but `times` in the sentence, so it is renamed
      // when passed on.
      const { number, customer, until, opens } = hint.facts
      return {
        title: t('title_offerNotConfirmed', { number, date: format.date(until) }),
        meta: t('meta_offerNotConfirmed', { customer, times: opens }),
        action: t('act_open'),
      }
    }
    case 'paperExpires': {
      // Expired starts at -1. A paper with 0 days left is in its last valid day and still takes
      // the sentences of the second branch. Both lead to the folder.
      const { until, days } = hint.facts
      const title = format.text(hint.facts.title)
      return days < 0
        ? {
            title: t('title_paperExpired', { title }),
            meta: t('meta_paperExpired', { date: format.date(until, 'numeric') }),
            action: t('act_folder'),
          }
        : {
            title: t('title_paperExpires', { title }),
            meta: t('meta_paperExpires', { date: format.date(until, 'numeric'), days }),
            action: t('act_folder'),
          }
    }
    case 'incomingPayment': {
      // More than one reference means the payment has to be divided, so the button says split.
      // With 0 or 1 it says open.
      const { cents, payer, on, time, refs } = hint.facts
      return {
        title: t('title_incomingPayment', { money: format.money(cents) }),
        meta: t('meta_incomingPayment', { payer, when: when(on, time), refs }),
        action: t(refs > 1 ? 'act_split' : 'act_open'),
      }
    }
    case 'offerOpened': {
      // `at` holds the day and the time in one stamp, which is taken apart because `when` wants
      // them separately. This hint only informs and has no button.
      const { number, customer, times, at } = hint.facts
      return {
        title: t('title_offerOpened', { times }),
        meta: t('meta_offerOpened', { customer, number, when: when(stampDate(at), stampClock(at)) }),
      }
    }
    case 'offerConfirmed': {
      const { number, customer, on, cents } = hint.facts
      return {
        title: t('title_offerConfirmed'),
        meta: t('meta_offerConfirmed', { customer, number, date: format.date(on), money: format.money(cents) }),
      }
    }
    case 'receiptByMail': {
      // `rule` may be missing, and then the sentence without a rule is used. If present, it is a
      // text in several languages and must go through `format.text` before it can be inserted.
      const { supplier, cents, rule } = hint.facts
      const facts = { supplier, money: format.money(cents) }
      return {
        title: t('title_receiptByMail'),
        meta: rule
          ? t('meta_receiptByMailRule', { ...facts, rule: format.text(rule) })
          : t('meta_receiptByMail', facts),
      }
    }
    case 'bankConsent':
      return {
        title: t('title_bankConsent'),
        meta: t('meta_bankConsent', { date: format.date(hint.facts.until) }),
        action: t('act_connections'),
      }
  }
}
