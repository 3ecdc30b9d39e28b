/*
 * Words the answer to a question, choosing by the answer's `id`; a question without an answer gets
 * the sentence for no rule. Counts of zero leave early with a plain translated sentence. The rest
 * take the raw template in the current language and have `fillFigures` set the figures into it,
 * which is why the result is a React node and not a string.
 */
import type { ReactNode } from 'react'
import { fillFigures } from '../blocks/figures'
import type { Format } from '../blocks/format'
import type { AskedQuestion } from '../data/views/tuvi/answer-kinds'
import { type AskTranslator, templateOf } from './ask.i18n'

/** The sentence of an answer. Its figures are locked, since nobody typed them. */
export function answerText({ answer }: AskedQuestion, t: AskTranslator, format: Format): ReactNode {
  const template = (key: Parameters<typeof templateOf>[1]) => templateOf(format.lang, key)
  switch (answer?.id) {
    case undefined:
      return t('noRule')
    case 'overdue': {
      const { count: n, cents } = answer.facts
      if (n === 0) return t('ans_overdue_none')
      return fillFigures(template('ans_overdue'), { count: t('nInvoices', { n }), sum: format.money(cents) })
    }
    case 'unconfirmed': {
      const { count: n, cents } = answer.facts
      if (n === 0) return t('ans_unconfirmed_none')
      return fillFigures(template('ans_unconfirmed'), { count: t('nOffers', { n }), sum: format.money(cents) })
    }
    case 'monthOpen': {
      const { month: firstDay, open: n } = answer.facts
      // Without a month there is nothing to format, so this must come before `format.month`.
      if (firstDay === null) return t('ans_monthNone')
      const month = format.month(firstDay)
      if (n === 0) return t('ans_monthOpen_none', { month })
      return fillFigures(
        template(n === 1 ? 'ans_monthOpen_one' : 'ans_monthOpen'),
        { open: t('nPosts', { n }) },
        { month },
      )
    }
    case 'receivables': {
      const { count: n, cents, onItsWay: way } = answer.facts
      if (n === 0) return t('ans_receivables_none')
      const open = template(n === 1 ? 'ans_receivables_one' : 'ans_receivables')
      // The addition appears only when some invoices are on their way, and brings its own space to
      // join the first sentence. Its form follows the number of receivables, not `way`: 3 open
      // with 1 on its way takes the plural template.
      const waiting = way > 0 ? ` ${template(n === 1 ? 'ans_receivables_way_one' : 'ans_receivables_way')}` : ''
      return fillFigures(open + waiting, {
        count: t('nInvoices', { n }),
        sum: format.money(cents),
        way,
      })
    }
    case 'record': {
      const { label } = answer.facts
      // A record answer without plates has nothing to show, so it gets the other wording with the
      // same label.
      return fillFigures(template(answer.plates.length > 0 ? 'ans_record' : 'ans_record_none'), { label })
    }
  }
}
