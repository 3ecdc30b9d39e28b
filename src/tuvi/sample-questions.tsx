/*
 * Draws one chip for each entry of `questionIntents`; a click hands `onAsk` the same translated
 * words that the chip shows, so that what is read is what is asked.
 */
import { Chip, useWords } from '@kavold/ui'
import { questionIntents } from '../data/views/tuvi/questions'
import { askWords } from './ask.i18n'

/** The questions that rules answer at once. */
export function SampleQuestions({ onAsk }: { readonly onAsk: (question: string) => void }) {
  const t = useWords(askWords)
  return (
    <div className="tuvi-often">
      {questionIntents.map((intent) => {
        const question = t(`q_${intent}`)
        return (
          <Chip key={intent} icon="search" onClick={() => onAsk(question)}>
            {question}
          </Chip>
        )
      })}
    </div>
  )
}
