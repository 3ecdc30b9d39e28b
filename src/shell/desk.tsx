import { ClipTab, classNames, useOverlay, useWords } from '@kavold/ui'
import type { Address } from '@kavold/ui/core'
import type { MouseEvent, ReactNode } from 'react'
import { StateNotices } from '../states/notices'
import { useStateBody } from '../states/state-body'
import { Details, type DetailsProps, showDetailsOfChoice } from './details'
import { shellWords } from './shell.i18n'
import type { ShellModel } from './shell-model'
import { useArriving } from './use-arriving'

/** What a screen tells the desk that it lies on. */
export interface DeskProps {
  /** The entry of the rail that stands for the screen. */
  readonly nav?: string | undefined
  readonly crumbs: readonly { readonly label: string; readonly to?: Address }[]
  /** The details of what is chosen. */
  readonly inspector?: DetailsProps | undefined
  readonly children?: ReactNode
}

interface DeskFrameProps extends Pick<DeskProps, 'inspector' | 'children'> {
  readonly shell: ShellModel
  readonly rail: ReactNode
  readonly topBar: ReactNode
}

/** The rail, the work and the sheet with the details, as the office and the settings share them. */
export function DeskFrame({ shell, rail, topBar, inspector, children }: DeskFrameProps) {
  const { open } = useOverlay()
  const arriving = useArriving()
  const stateBody = useStateBody()
  const details = stateBody ? undefined : inspector
  return (
    <div className={classNames('screen desk', details && 'with-inspector', arriving && 'is-arriving')}>
      <SkipLink />
      {rail}
      <div className="work">
        {topBar}
        {/* biome-ignore lint/a11y/useKeyWithClickEvents: it hears of the buttons inside, which keys click too */}
        <main className="main" id="main" tabIndex={-1} onClick={showDetailsOfChoice}>
          <StateNotices />
          {stateBody ?? children}
        </main>
      </div>
      {details && <Details {...details} />}
      <ClipTab count={shell.clip} label={shell.clipLabel} onClick={() => open('ov-tuvi')} />
    </div>
  )
}

/** Leads past the rail. The address stays as it is: its fragment would be a new entry of the history. */
function SkipLink() {
  const t = useWords(shellWords)
  const skip = (event: MouseEvent) => {
    event.preventDefault()
    document.getElementById('main')?.focus()
  }
  return (
    // biome-ignore lint/a11y/useValidAnchor: it is a link to a place of this page
    <a className="skip-link" href="#main" onClick={skip}>
      {t('skip')}
    </a>
  )
}
