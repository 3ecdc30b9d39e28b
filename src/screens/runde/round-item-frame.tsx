/*
 * Lays out one question of a round: a board with its rows, an optional note and three answers, and
 * beside it whatever side brings. The choices decide which answers can be given, while later is
 * open in any case. Stop and later call round.answer from here; for ok the round is handed on to
 * RoundOk.
 */
import {
  Board,
  BoardHead,
  BoardRows,
  Button,
  HoldHint,
  RoundAnswers,
  RoundItem,
  RoundOk,
  type RoundState,
  useWords,
} from '@kavold/ui'
import type { ReactNode } from 'react'
import { roundWords } from './round.i18n'
import type { RoundChoices } from './round-choices'

export interface RoundItemFrameProps {
  readonly round: RoundState
  /**
   * Asked here only whether ok and stop are there. useMonthRound looks up anew the choice that it
   * runs.
   */
  readonly choices: RoundChoices
  readonly title: string
  readonly sub: string
  readonly number: string
  readonly rows: ReactNode
  readonly note?: ReactNode
  readonly ok: string
  readonly stop: string
  /** The ok answer binds: it is stamped. */
  readonly binds?: boolean
  /** What speaks for an answer. */
  readonly side?: ReactNode
}

/** One question with its three answers, always in the same order. */
export function RoundItemFrame(props: RoundItemFrameProps) {
  const t = useWords(roundWords)
  // Without binds, ok needs no hold and has no pen. The hint on holding asks for choices.ok as
  // well, so it doesn't stand under a disabled button.
  const { round, choices, title, sub, number, rows, note, ok, stop, binds = false, side } = props
  return (
    <RoundItem {...round} title={title} amount={number} sub={sub}>
      <Board rows>
        <BoardHead title={title} sub={sub} no={number} />
        <BoardRows>{rows}</BoardRows>
        <div className="decide">
          {note && <p className="small">{note}</p>}
          <RoundAnswers>
            <RoundOk round={round} hold={binds} icon={binds ? 'pen' : undefined} disabled={!choices.ok}>
              <kbd>1</kbd> {ok}
            </RoundOk>
            <Button disabled={!choices.stop} onClick={() => round.answer('stop')}>
              <kbd>2</kbd> {stop}
            </Button>
            <Button kind="quiet" onClick={() => round.answer('later')}>
              <kbd>3</kbd> {t('skip')}
            </Button>
          </RoundAnswers>
          {binds && choices.ok && <HoldHint />}
        </div>
      </Board>
      {side && <div className="stack">{side}</div>}
    </RoundItem>
  )
}
