import { useWords } from '@kavold/ui'
import { Suspense, startTransition, useDeferredValue, useEffect, useState } from 'react'
import { Later, loadLater } from '../../browser/load-later'
import { useSelection } from '../../browser/selection'
import { useWorld } from '../../data/react'
import { ringingRows } from '../../data/views/day/start-board'
import { Work } from '../../shell/work'
import { PartFailed } from '../../states/part-failed'
import { JumpLinks } from './jump-links'
import { MoneyStrip } from './money-strip'
import { RingingBoard } from './ringing-board'
import './start.css'
import { startWords } from './start.i18n'
import { StartHead } from './start-head'
import { StartInspector } from './start-inspector'
import { WaitingOffers } from './waiting-offers'

const tuviBox = loadLater(() => import('./tuvi-box'), 'TuviBox')

/** What waits today, in the order of the money that hangs on it. */
export default function Start() {
  const t = useWords(startWords)
  const world = useWorld()
  const rows = ringingRows(world)
  const first = rows[0]?.id ?? ''
  const [chosenId, select] = useSelection(new Set(rows.map(({ id }) => id)), first)
  // What was settled on another screen waits no more when one comes back.
  const selectedId = chosenId || first
  const selected = rows.find(({ id }) => id === selectedId)
  // The list shows a choice first; then comes what stands beside it.
  const detailed = useDeferredValue(selected)
  const hasList = useMounted()
  return (
    <Work
      inspector={
        selected && {
          label: t('inspector'),
          children: (
            <Suspense>
              {hasList && detailed && <StartInspector key={detailed.id} row={detailed} world={world} />}
            </Suspense>
          ),
        }
      }
    >
      <StartHead world={world} />
      <MoneyStrip world={world} />
      <div className="cols wide-left">
        <RingingBoard world={world} rows={rows} selectedId={selectedId} onSelect={select} />
        <div className="stack">
          {/* Once fetched it comes with the screen. Until then its place is kept: on a phone, all that follows would move
              under one's finger. */}
          <Suspense>
            {hasList || tuviBox.isHere() ? (
              <Later of={tuviBox} props={{ world }} failed={PartFailed} />
            ) : (
              <div className="letter-to-come" />
            )}
          </Suspense>
          <WaitingOffers world={world} />
        </div>
      </div>
      <JumpLinks world={world} />
    </Work>
  )
}

/**
 * True once the screen stands: what isn't needed for its first picture begins to load then. As a transition, it shows
 * as soon as it is here; a placeholder would stay for a third of a second.
 */
function useMounted(): boolean {
  const [isMounted, setMounted] = useState(false)
  useEffect(() => startTransition(() => setMounted(true)), [])
  return isMounted
}
