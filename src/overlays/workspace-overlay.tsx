/*
 * Renders the dialog that names the open workspace, with its counts of staff and guests, above a
 * second, fixed entry. Everything shown of the open one is read from the world on render, so the
 * dialog holds no state of its own. Its three ways on all close the dialog first: the upper link
 * goes to the start page, the lower one answers with a toast, and the button at the foot goes to
 * the setup route.
 */
import { Link, Overlay, useHeadingId, useOverlay, useToast, useWords, WhoChip } from '@kavold/ui'
import { useGo } from '../browser/links'
import { useWorld } from '../data/react'
import { headCount } from '../data/views/team/team'
import { systemOverlayWords } from './system.i18n'
import './overlays.css'

declare module '@kavold/ui/core' {
  interface AppOverlays {
    'ov-ws': undefined
  }
}

/** The first letters of a name's first two words. */
const workspaceInitials = (name: string): string =>
  name
    .split(/\s+/)
    .filter((word) => word !== '')
    .slice(0, 2)
    .map((word) => word.charAt(0).toUpperCase())
    .join('')

/** The workspaces of the account: the open one, and a studio of one person that shows the other size. */
export function WorkspaceOverlay() {
  const { close } = useOverlay()
  const toast = useToast()
  const go = useGo()
  const t = useWords(systemOverlayWords)
  const world = useWorld()
  const { workspace } = world
  // Both counts come from one call, and the staff count is renamed because the text asks for
  // `people`.
  const { staff: people, guests } = headCount(world)

  return (
    <Overlay id="ov-ws">
      <div className="dialog family">
        <p className="fam-head" id={useHeadingId()}>
          {t('wsHead')}
        </p>
        <Link to="/start" className="np" aria-current="true" onClick={close}>
          <WhoChip initials={workspaceInitials(workspace.name)} me />
          <span>
            <b>{workspace.name}</b>
            <span className="meta">{t('wsTeam', { people, guests, template: t(`tpl_${workspace.template}`) })}</span>
          </span>
        </Link>
        <Link
          className="np"
          to="/start"
          onClick={(event) => {
            // Cancels the link's default, so this entry does not lead to `/start` as its address
            // says. The toast names the workspace that stays open.
            event.preventDefault()
            close()
            toast(t('wsPellwynSaid', { workspace: workspace.name }))
          }}
        >
          <WhoChip initials="SP" />
          <span>
            <b>{t('wsPellwynName')}</b>
            <span className="meta">{t('wsPellwyn')}</span>
          </span>
        </Link>
        <p className="fam-head">
          <button
            type="button"
            className="linkbtn"
            onClick={() => {
              // Closes before going on, so that the dialog does not stay over the setup page.
              close()
              go({ to: '/einrichten' })
            }}
          >
            {t('wsChange')}
          </button>
        </p>
      </div>
    </Overlay>
  )
}
