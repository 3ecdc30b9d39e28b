/*
 * Puts the remaining gallery panels on the page in a fixed order, pairing some of them in two
 * columns. It passes no props and holds no state.
 */
import { FactBlocks, FieldBlocks, FigureBlocks } from './FactBlocks'
import { PhoneBlocks } from './FrameBlocks'
import { CommandBlocks, RoundBlocks } from './KeyBlocks'
import { MarkBlocks } from './MarkBlocks'
import { BoardStates, ButtonStates, SignStates } from './SurfaceBlocks'
import { AssistantBlocks, CallBlocks, ThreadBlocks } from './TalkBlocks'

/** The blocks and states that the sample day above has no place for. */
export function MoreBlocks() {
  // Keep BoardStates and SignStates on the same page: a plate in the second points at a row in the
  // first.
  return (
    <>
      <ButtonStates />
      <BoardStates />
      <div className="cols">
        <SignStates />
        <FactBlocks />
      </div>
      <FigureBlocks />
      <div className="cols">
        <ThreadBlocks />
        <CallBlocks />
      </div>
      <div className="cols">
        <AssistantBlocks />
        <FieldBlocks />
      </div>
      <RoundBlocks />
      <CommandBlocks />
      <PhoneBlocks />
      <MarkBlocks />
    </>
  )
}
