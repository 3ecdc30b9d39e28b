import { classNames, useWords } from '@kavold/ui'
import { type ReactNode, useDeferredValue } from 'react'
import { useScreenData } from '../browser/place'
import { titleWords } from '../browser/titles.i18n'
import { StateNotices } from '../states/notices'
import { useStateBody } from '../states/state-body'
import { Details, type DetailsProps, showDetailsOfChoice } from './details'
import { DeskTopBar } from './top-bar'
import { useArriving } from './use-arriving'

interface WorkProps extends PathProps {
  /** The details of what is chosen. */
  readonly inspector?: DetailsProps | false | undefined
  readonly children?: ReactNode
}

/** A screen of the office or of the settings, as it lies on the desk. */
export function Work({ inspector, children, ...path }: WorkProps) {
  const arriving = useArriving()
  const stateBody = useStateBody()
  // Without its own content the screen has no record open.
  const details = !stateBody && inspector
  // The work shows first, then what lies beside it.
  const isShown = useDeferredValue(true, false)
  const crumbs = useCrumbs(stateBody ? {} : path)
  return (
    <>
      <div className={classNames('work', details && 'with-inspector', arriving && 'is-arriving')}>
        <DeskTopBar crumbs={crumbs} />
        {/* biome-ignore lint/a11y/useKeyWithClickEvents: it hears of the buttons inside, which keys click too */}
        <main className="main" id="main" tabIndex={-1} onClick={showDetailsOfChoice}>
          <StateNotices />
          {stateBody ?? children}
        </main>
      </div>
      {details && <Details label={details.label}>{isShown && details.children}</Details>}
    </>
  )
}

interface PathProps {
  /** Names the record that is open, where that says more than the screen's title. An empty text leaves the area alone. */
  readonly here?: string | undefined
  /** The record that is chosen when one goes back to the area. */
  readonly areaId?: string | undefined
}

/** The way to the screen: the area under which the route table has it, and the screen or its record. */
function useCrumbs({ here, areaId }: PathProps) {
  const titles = useWords(titleWords)
  const { screen = 'start', nav, parent } = useScreenData()
  const isArea = !nav || !parent
  const area = isArea ? screen : parent
  const place = here ?? (isArea ? '' : titles(screen))
  const path = `/${area === 'settings' ? 'vorlagen' : area}` as const
  const way = { label: titles(area), to: areaId === undefined ? path : (`${path}?id=${areaId}` as const) }
  return place ? [way, { label: place }] : [way]
}
