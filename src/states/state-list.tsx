/*
 * Draws one row per entry of demoStates, with light, name and sentence looked up by the state. A
 * click writes the demo state that useDemoState reads.
 */
import { BoardRows, Row, useWords } from '@kavold/ui'
import { demoStates, setDemoState, useDemoState } from './demo-state'
import { stateLights, stateLineKeys, stateWordKeys } from './state-words'
import { stateWords } from './states.i18n'

/** Chooses a state; choosing the one that is shown leads back to the sample. */
export function StateList({ onChoose }: { readonly onChoose?: () => void }) {
  const t = useWords(stateWords)
  const shown = useDemoState()
  return (
    <BoardRows>
      {demoStates.map((state) => (
        <Row
          key={state}
          small
          chev
          s={stateLights[state]}
          title={t(stateWordKeys[state])}
          meta={t(stateLineKeys[state])}
          val={state === shown && t('sampleShown')}
          current={state === shown}
          onClick={() => {
            setDemoState(state === shown ? null : state)
            // Runs after either outcome, so the caller also hears of a click that went back to the
            // sample.
            onChoose?.()
          }}
        />
      ))}
    </BoardRows>
  )
}
