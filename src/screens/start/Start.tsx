import { useWords } from '@kavold/ui'
import { useSelection } from '../../browser/selection'
import { useWorld } from '../../data/react'
import { ringingRows } from '../../data/views/day/start-board'
import { Work } from '../../shell/work'
import { JumpLinks } from './jump-links'
import { MoneyStrip } from './money-strip'
import { RingingBoard } from './ringing-board'
import { startWords } from './start.i18n'
import { StartHead } from './start-head'
import { StartInspector } from './start-inspector'
import { TuviBox } from './tuvi-box'
import { WaitingOffers } from './waiting-offers'

/** What waits today, in the order of the money that hangs on it. */
export default function Start() {
  const t = useWords(startWords)
  const world = useWorld()
  const rows = ringingRows(world)
  const [selectedId, select] = useSelection(
    rows.map(({ id }) => id),
    rows[0]?.id ?? '',
  )
  const selected = rows.find(({ id }) => id === selectedId)
  return (
    <Work
      inspector={
        selected && {
          label: t('inspector'),
          children: <StartInspector key={selected.id} row={selected} world={world} />,
        }
      }
    >
      <StartHead world={world} />
      <MoneyStrip world={world} />
      <div className="cols wide-left">
        <RingingBoard world={world} rows={rows} selectedId={selectedId} onSelect={select} />
        <div className="stack">
          <TuviBox world={world} />
          <WaitingOffers world={world} />
        </div>
      </div>
      <JumpLinks world={world} />
    </Work>
  )
}
