/*
 * Shows the firm's papers and their shares on two boards, with the details of one entry in the
 * inspector. Papers, renewal applications and shares use a single selection, so the id alone must
 * tell which of them is meant. An application has the id of its paper with APPLICATION added at
 * the end. The page builds the ids that can be chosen, and detailsOf turns the chosen id back into
 * a record and its pane.
 */
import { Link, PlateNote, useWords } from '@kavold/ui'
import { useSelection } from '../../browser/selection'
import { goToDetails, showDetails } from '../../browser/show-details'
import { useWorld } from '../../data/react'
import type { World } from '../../data/records/world'
import { papersByExpiry, shareList } from '../../data/views/papers/papers'
import { APPLICATION } from '../../papers/application'
import { folderWords } from '../../papers/folder.i18n'
import { PaperOverlay } from '../../papers/paper-dialog'
import { PaperPane } from '../../papers/paper-pane'
import { RenewalApplicationPane } from '../../papers/renewal-application'
import { RenewalOverlay } from '../../papers/renewal-preview'
import { ShareFolderOverlay } from '../../papers/sharing/share-dialog'
import { SharePane } from '../../papers/sharing/share-pane'
import { Work } from '../../shell/work'
import { FolderHead } from './folder-head'
import { PapersBoard } from './papers-board'
import { SharesBoard } from './shares-board'

/** The firm's papers by what runs out first, and who has asked for them or got them. */
export default function Mappe() {
  const t = useWords(folderWords)
  const world = useWorld()
  // The order matters, since the first id is the default: the first paper by expiry, or the first
  // share when there are no papers.
  const ids = selectableIds(world)
  const [selectedId, select] = useSelection(new Set(ids), ids[0] ?? '')
  // For the overlays, which hand over the id of what was just added or shared.
  const show = (id: string) => {
    select(id)
    showDetails()
  }
  /** From one pane to the next: the button that was pressed goes. */
  const goOnTo = (id: string) => {
    select(id)
    goToDetails()
  }
  // With nothing found for the id this is undefined, and the inspector is left out.
  const details = detailsOf(world, selectedId, goOnTo)
  return (
    <Work inspector={details && { label: t('inspector'), children: details }}>
      <FolderHead world={world} />
      <div className="stack">
        <PapersBoard world={world} selectedId={selectedId} onSelect={select} />
        <SharesBoard world={world} selectedId={selectedId} onSelect={select} />
      </div>
      <PlateNote>
        {t('plateNote')}{' '}
        <Link className="linkbtn" to="/tuvi?tab=orders">
          {t('standingOrder')}
        </Link>
      </PlateNote>
      <PaperOverlay onAdded={show} />
      <RenewalOverlay />
      <ShareFolderOverlay onShared={show} />
    </Work>
  )
}

/** Papers, their applications, then shares. */
function selectableIds(world: World): readonly string[] {
  // Applications are listed only for papers with a renewal. Two papers, one of them with a
  // renewal, and one share give four ids: both papers, the application, the share.
  const papers = papersByExpiry(world)
  return [
    ...papers.map(({ id }) => id),
    ...papers.filter(({ renewal }) => renewal).map(({ id }) => id + APPLICATION),
    ...shareList(world).map(({ share }) => share.id),
  ]
}

/**
 * Finds the record behind an id and picks its pane. The paper panes also get select, so that they
 * can lead on to another entry; the share pane does not.
 */
function detailsOf(world: World, selectedId: string, select: (id: string) => void) {
  const isApplication = selectedId.endsWith(APPLICATION)
  // The suffix must come off before the lookup, because the map knows papers by their plain id.
  const paper = world.papers.get(isApplication ? selectedId.slice(0, -APPLICATION.length) : selectedId)
  // Shares are looked up by the unchanged id and used only when no paper was found.
  const share = world.paperShares.get(selectedId)
  if (paper) {
    // An application has no record of its own here: both panes get the same paper, and the suffix
    // decides between them.
    const Pane = isApplication ? RenewalApplicationPane : PaperPane
    return <Pane paper={paper} world={world} onSelect={select} />
  }
  return share && <SharePane share={share} world={world} />
}
