/*
 * Draws the head of the payments screen with two actions, a toggle for the rules and a button that
 * starts the review. Whether the rules show, and what either click does, is up to the caller.
 */
import { Button, MainHead, useWords } from '@kavold/ui'
import { paymentsWords } from '../../bank/payments.i18n'
import type { BankLine } from '../../data/records/bank'
import type { World } from '../../data/records/world'
import { suggestionsInReviewOrder } from '../../data/views/bank/suggestions'

interface PaymentsHeadProps {
  readonly world: World
  readonly showsRules: boolean
  readonly onRules: () => void
  /** Begins with the plainest suggestion. */
  readonly onReview: (line: BankLine) => void
}

export function PaymentsHead({ world, showsRules, onRules, onReview }: PaymentsHeadProps) {
  const t = useWords(paymentsWords)
  const waiting = suggestionsInReviewOrder(world)
  // Undefined when nothing waits, which drops the review button altogether. With three suggestions
  // the button shows 3, but a click hands over just the first.
  const [next] = waiting
  return (
    <MainHead
      look="explains"
      title={t('title')}
      sub={t('sub')}
      actions={
        <>
          <Button icon="retry" count={world.bankRules.size} aria-pressed={showsRules} onClick={onRules}>
            {t('rules')}
          </Button>
          {next && (
            <Button kind="primary" icon="stamp" count={waiting.length} onClick={() => onReview(next)}>
              {t('review')}
            </Button>
          )}
        </>
      }
    />
  )
}
