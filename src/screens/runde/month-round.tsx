/*
 * Leads through a fixed list of items, one at a time. useMonthRound holds the position and the
 * state of the round, and the head, the current item and the end all read that one object, so they
 * move together. The keys are only explained here, in the line under the item.
 */
import { Button, RoundHead, RoundKeys, useWords } from '@kavold/ui'
import { useWorld } from '../../data/react'
import type { MonthId } from '../../data/values/dates'
import type { RoundItem } from '../../data/views/months/round'
import { roundWords } from './round.i18n'
import { RoundEnd } from './round-end'
import { RoundItemView } from './round-item-view'
import { useMonthRound } from './use-month-round'

interface MonthRoundProps {
  readonly month: MonthId
  /**
   * Has to stay the same list during a round, because the position is an index into it. Runde
   * keeps it in state for that reason.
   */
  readonly items: readonly RoundItem[]
  readonly onAgain: () => void
}

export function MonthRound({ month, items, onAgain }: MonthRoundProps) {
  const t = useWords(roundWords)
  const world = useWorld()
  const round = useMonthRound(items)
  // Undefined when the index points past the list, so the end is shown in that case as well as
  // when the round is finished. The item view below has the index as its key, so what it holds in
  // state doesn't carry over to the next item.
  const item = items[round.index]
  return (
    <>
      <RoundHead
        {...round}
        leave={
          <Button sm kind="quiet" icon="x" to="/monat">
            {t('leave')}
          </Button>
        }
      />
      {round.finished || !item ? (
        <RoundEnd round={round} month={month} onAgain={onAgain} />
      ) : (
        <>
          <RoundItemView key={round.index} item={item} world={world} round={round} />
          <RoundKeys>
            <span>
              <kbd>1</kbd> {t('keysHold')}
            </span>{' '}
            <span>
              <kbd>2</kbd> {t('keysOther')}
            </span>{' '}
            <span>
              <kbd>3</kbd> {t('keysSkip')}
            </span>{' '}
            <span>
              <kbd>J</kbd> <kbd>K</kbd> {t('keysMove')}
            </span>{' '}
            <span>{t('keysUndo')}</span>
          </RoundKeys>
        </>
      )}
    </>
  )
}
