/*
 * Gathers questions from the field, from other screens and from the suggested chips, and shows
 * what comes of them. Most go through askOrCommission, which takes a question or a commission
 * alike; the customer chip sets its answer directly. While something is pending its card takes the
 * place of an earlier answer, so the two are never shown together.
 */
import { Chip, useWords } from '@kavold/ui'
import { memo } from 'react'
import { useTexts } from '../../blocks/format'
import { useHandedQuestion } from '../../browser/handed-question'
import { useGo } from '../../browser/links'
import { useRepository, useWorld } from '../../data/react'
import { navCounts } from '../../data/views/day/nav-counts'
import { recordAnswer } from '../../data/views/tuvi/answers'
import { ideaCustomer } from '../../data/views/tuvi/ideas'
import { TuviAnswerCard } from '../../tuvi/answer-card'
import { AskInput } from '../../tuvi/ask-input'
import { ClimbingCard } from '../../tuvi/climbing-card'
import { tuviPageWords } from '../../tuvi/page.i18n'
import { writeQuestion } from '../../tuvi/use-ask-field'
import { type CalledRun, useCommissions } from './use-commissions'

/**
 * The field is found by this id when a question is written into it, so both uses must stay the
 * same.
 */
const fieldId = 'tuvi-page-ask'

/** One line for questions and commissions, three to begin with, and what comes of them. */
export const Asking = memo(function Asking({ onRun }: { readonly onRun: (run: CalledRun) => void }) {
  const t = useWords(tuviPageWords)
  const go = useGo()
  const { asked, setAsked, pending, askOrCommission, prepareMonth } = useCommissions(onRun)
  useHandedQuestion((question, typed) => {
    // A question that was typed elsewhere is asked at once. Any other is only put into the field,
    // where the user can still change it before sending.
    if (typed) askOrCommission(question, [])
    else writeQuestion(fieldId, question)
  })
  const ask = (question: string) => askOrCommission(question, [])
  return (
    <>
      <div className="asking">
        <AskInput
          id={fieldId}
          below
          words={{ label: t('askLabel'), placeholder: t('askPlaceholder'), submit: t('askSubmit') }}
          onAsk={askOrCommission}
        />
        <Ideas onAsk={ask} onAnswer={setAsked} onPrepare={prepareMonth} />
      </div>
      {pending && <ClimbingCard pending={pending} />}
      {!pending && asked && <TuviAnswerCard asked={asked} onGo={go} onAsk={ask} />}
    </>
  )
})

interface IdeasProps {
  readonly onAsk: (question: string) => void
  /**
   * Taken from the hook itself, so the two cannot drift apart.
   */
  readonly onAnswer: ReturnType<typeof useCommissions>['setAsked']
  readonly onPrepare: () => void
}

/** Examples from today's records. */
function Ideas({ onAsk, onAnswer, onPrepare }: IdeasProps) {
  const { t, format } = useTexts(tuviPageWords)
  const { store } = useRepository()
  const customer = useWorld(ideaCustomer)
  // Without a month the chip is left out. The month only labels it: preparing is called without an
  // argument.
  const month = useWorld((world) => navCounts(world).monthId)
  // The customer's id is already known, so the answer is built from that record and not by
  // searching for the name in the question. The store is read on the click, not when the chip was
  // drawn.
  const askAbout = (id: string, label: string) =>
    onAnswer({
      question: t('ideaCustomer', { customer: label }),
      answer: recordAnswer(store.get(), { kind: 'customer', id, label }),
    })
  return (
    <div className="ask-ideas" role="group" aria-label={t('ideasLabel')}>
      {customer && (
        <Chip onClick={() => askAbout(customer.id, customer.name)}>
          {t('ideaCustomer', { customer: customer.name })}
        </Chip>
      )}
      <Chip onClick={() => onAsk(t('ideaOverdue'))}>{t('ideaOverdue')}</Chip>
      {month && <Chip onClick={onPrepare}>{t('ideaMonth', { month: format.monthName(month) })}</Chip>}
    </div>
  )
}
