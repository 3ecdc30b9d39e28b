import { classNames, LanguageSwitch, MadeBy, wholeCodes } from '@kavold/ui'
import type { ReactNode } from 'react'
import { StateNotices } from '../states/notices'
import { useStateBody } from '../states/state-body'

interface PublicShellProps {
  /** Names the firm. */
  readonly from: ReactNode
  readonly title: ReactNode
  readonly lead?: ReactNode
  readonly foot: readonly string[]
  readonly wide?: boolean
  /** The page fills the window, as a web site does. */
  readonly site?: boolean
  /** The page asks its reader for a binding decision. */
  readonly decision?: boolean
  /** The page as it is shown inside the desk, before anybody else sees it. */
  readonly preview?: boolean
  readonly children?: ReactNode
}

/** What a client sees: the firm's letter, not our office. */
export const PublicShell = ({ preview = false, ...page }: PublicShellProps) =>
  preview ? <PublicPreview {...page} /> : <PublicPage {...page} />

type PageProps = Omit<PublicShellProps, 'preview'>

function PublicPage({ title, wide, site, children, ...page }: PageProps) {
  const stateBody = useStateBody({ board: false, heading: false })
  return (
    <div className="screen public">
      <main
        className={classNames('pubpage', site && !stateBody ? 'site' : (wide || site) && 'wide')}
        id="main"
        tabIndex={-1}
      >
        <PageParts {...page} heading={<h1>{title}</h1>} languages={<LanguageSwitch />}>
          <StateNotices place="public" />
          {stateBody ?? children}
        </PageParts>
      </main>
    </div>
  )
}

const PublicPreview = ({ title, wide, site: _, children, ...page }: PageProps) => (
  <div className={classNames('pubpage', wide && 'wide')}>
    <PageParts {...page} heading={<h2 className="pub-title">{title}</h2>}>
      {children}
    </PageParts>
  </div>
)

interface PagePartsProps extends Omit<PageProps, 'title' | 'wide' | 'site'> {
  readonly heading: ReactNode
  readonly languages?: ReactNode
}

const PageParts = ({ from, heading, lead, foot, decision, languages, children }: PagePartsProps) => (
  <>
    <div className="pub-head">
      <p className="from">
        <MadeBy product="parvi" /> <span>{from}</span>
      </p>
      {heading}
      {lead && <p className="small muted">{wholeCodes(lead)}</p>}
    </div>
    <div className="pub-body" data-decision={decision ? '' : undefined}>
      {children}
    </div>
    <div className="pub-foot">
      {foot.map((text) => (
        <span key={text}>{text}</span>
      ))}
      {languages}
    </div>
  </>
)
