import { classNames } from '@kavold/ui'
import { type ReactNode, useDeferredValue } from 'react'
import { StateNotices } from '../states/notices'
import { useStateBody } from '../states/state-body'
import { Details, type DetailsProps, showDetailsOfChoice } from './details'
import { DeskTopBar, type PathProps } from './top-bar'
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
  return (
    <>
      <div className={classNames('work', details && 'with-inspector', arriving && 'is-arriving')}>
        <DeskTopBar {...(stateBody ? {} : path)} />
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
