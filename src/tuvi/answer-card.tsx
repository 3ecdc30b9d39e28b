/*
 * Draws what came of one question: the sentence, a plate for each record behind it, the trail of
 * steps and, on request, the receipt. The presence of `asked.answer` steers the card. Without one,
 * the plates and the receipt fall away and sample questions take their place. A new `asked` also
 * sets off the announcement, which reads the sentence from the drawn element, so the ref must stay
 * on that span. The one piece of state is which receipt is unfolded.
 */
import { AnswerSheet, announce, Button, KeyValueRows, Plates, StepTrail, useWords } from '@kavold/ui'
import { useEffect, useRef, useState } from 'react'
import { useTexts } from '../blocks/format'
import type { Target } from '../data/views/target'
import type { AskedQuestion, WorkReceipt } from '../data/views/tuvi/answer-kinds'
import './answer-card.css'
import { AnswerPlateRow } from './answer-plate-row'
import { answerText } from './answer-text'
import { askWords } from './ask.i18n'
import { SampleQuestions } from './sample-questions'
import { useInView } from './use-in-view'

interface TuviAnswerCardProps {
  readonly asked: AskedQuestion
  /** Leads to a record of the answer. */
  readonly onGo: (target: Target) => void
  /** Asks one of the questions that rules can answer. */
  readonly onAsk: (question: string) => void
}

/** What came of a question: a sentence, the records behind it, and how it was made. */
export function TuviAnswerCard({ asked, onGo, onAsk }: TuviAnswerCardProps) {
  const { t, format } = useTexts(askWords)
  // Holds the receipt itself, not a flag. When the next answer brings another receipt object, the
  // comparison below fails and the facts start folded, with no reset needed.
  const [shownReceipt, setShownReceipt] = useState<WorkReceipt>()
  const sentence = useReadAloud(asked)
  const { question, answer } = asked
  const receipt = answer?.receipt
  // The first check matters: with no receipt and nothing unfolded, both sides are undefined and
  // would count as equal, and ReceiptFacts would then unpack undefined.
  const isShown = receipt !== undefined && receipt === shownReceipt
  return (
    <AnswerSheet
      question={question}
      text={<span ref={sentence}>{answerText(asked, t, format)}</span>}
      foot={receipt && t('answerFoot', { cost: format.money(0) })}
    >
      {answer && answer.plates.length > 0 && (
        <Plates label={t('rc_read')}>
          {answer.plates.map((plate, place) => (
            <AnswerPlateRow key={place} plate={plate} t={t} format={format} onGo={onGo} />
          ))}
        </Plates>
      )}
      {!answer && <SampleQuestions onAsk={onAsk} />}
      <Rungs answered={answer !== undefined} />
      {receipt && (
        <Button sm kind="quiet" aria-expanded={isShown} onClick={() => setShownReceipt(isShown ? undefined : receipt)}>
          {t(isShown ? 'receiptHide' : 'receipt')}
        </Button>
      )}
      {isShown && <ReceiptFacts receipt={receipt} />}
    </AnswerSheet>
  )
}

/** Has each new answer's sentence read aloud. */
function useReadAloud(asked: AskedQuestion) {
  const sentence = useRef<HTMLSpanElement>(null)
  useEffect(() => {
    // Only a new answer is read, not the same one in another language.
    void asked
    // Effects run after React has updated the page, so this is the text as drawn, with its figures
    // filled in.
    announce(sentence.current?.textContent ?? '')
  }, [asked])
  return sentence
}

function Rungs({ answered }: { readonly answered: boolean }) {
  const t = useWords(askWords)
  // The two later steps share one word, because they fare alike: skipped when the rules answered,
  // not connected when they did not.
  const model = t(answered ? 'rungSkipped' : 'rungNotConnected')
  return (
    <StepTrail
      label={t('ladder')}
      steps={[
        answered
          ? { s: 'ok', current: true, label: `${t('rung_rules')}: ${t('rungDone')}` }
          : { label: `${t('rung_rules')}: ${t('rungNoRule')}` },
        { label: `${t('rung_check')}: ${model}` },
        { label: `${t('rung_language')}: ${model}`, current: !answered },
      ]}
    />
  )
}

/**
 * A euro is 1,000,000 micro-euro or 100 cents, hence 10,000 to the cent. A cost of 25,000 gives
 * 2.5 and is rounded to 3 cents, while 4,999 is rounded to 0.
 */
const microEuroPerCent = 10_000

function ReceiptFacts({ receipt: { costMicroEuro, inputs } }: { readonly receipt: WorkReceipt }) {
  const { t, format } = useTexts(askWords)
  const facts = useInView(inputs)
  return (
    <div ref={facts}>
      <KeyValueRows
        rows={[
          { dt: t('rc_rung'), dd: t('rc_rung0') },
          { dt: t('rc_model'), dd: t('rc_modelNone') },
          { dt: t('rc_where'), dd: t('rc_whereCode') },
          { dt: t('rc_cost'), dd: format.money(Math.round(costMicroEuro / microEuroPerCent)) },
          { dt: t('rc_read'), dd: t('rc_readN', { n: inputs.length }) },
          { dt: t('rc_screen'), dd: t('rc_screenPassed') },
        ]}
      />
    </div>
  )
}
