/*
 * Lays out the assistant's page in two columns and hands the panels what they need from the world.
 * Ownership is settled here once and passed to the level and rights panels. The consent overlay is
 * mounted at the end because LevelPanel opens it only by its id and doesn't render it.
 */
import { MainHead, Notice, useWords } from '@kavold/ui'
import { titleWords } from '../../browser/titles.i18n'
import { usePerson, useWorld } from '../../data/react'
import { Work } from '../../shell/work'
import { checkAidWords } from './check-aid.i18n'
import { ChecksPanel } from './checks-panel'
import { ConsentOverlay } from './consent-dialog'
import { EvaluationPanel, ModelsPanel, NeverPanel } from './facts-panels'
import { FrugalPanel } from './frugal-panel'
import { LevelPanel } from './level-panel'
import { RightsPanel } from './rights-panel'
import './pruefhilfe.css'

/** How far the assistant may go: on the left what the owner sets, on the right what one looks up. */
export default function Pruefhilfe() {
  const t = useWords(checkAidWords)
  const titles = useWords(titleWords)
  const world = useWorld()
  // Compares two ids. When it is false, LevelPanel disables the choice of level and leaves out the
  // buttons for giving and withdrawing consent.
  const isOwner = usePerson() === world.workspace.ownerId
  return (
    <Work>
      <MainHead look="explains" title={titles('pruefhilfe')} sub={t('sub')} />
      <Notice quiet s="wait" title={t('hereTitle')}>
        <p>{t('hereText')}</p>
      </Notice>
      <div className="cols wide-left aid">
        <div className="stack">
          <LevelPanel world={world} isOwner={isOwner} />
          <ChecksPanel categories={world.categories.size} />
          <RightsPanel assist={world.workspace.assist} isOwner={isOwner} />
        </div>
        <div className="stack">
          <ModelsPanel />
          <NeverPanel />
          <FrugalPanel world={world} />
          <EvaluationPanel />
        </div>
      </div>
      <ConsentOverlay />
    </Work>
  )
}
