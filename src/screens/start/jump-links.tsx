/*
 * Draws a navigation with four links to other screens, each with a line of facts under its title.
 * JumpLinks takes the facts from the world and turns them into finished words, and JumpLink only
 * arranges them.
 */
import { Icon, type IconName, Link } from '@kavold/ui'
import type { Path } from '@kavold/ui/core'
import { useTexts } from '../../blocks/format'
import type { World } from '../../data/records/world'
import { jumpFacts } from '../../data/views/day/start-board'
import { startWords } from './start.i18n'

/** The ways into the rest of the office, each with the one fact that may draw somebody there. */
export function JumpLinks({ world }: { readonly world: World }) {
  const { t, format } = useTexts(startWords)
  // One call brings the facts for all four links. The adviser may be missing, and jumpTeamNone
  // then stands in for the name.
  const { ownCents, profile, fetchedAt, adviser } = jumpFacts(world)
  // Read only while profile.live holds. Otherwise the link says jumpProfileOff, with neither a
  // count nor a month.
  const month = format.monthName(profile.month)
  return (
    <nav className="jump" aria-label={t('jumpLabel')}>
      <JumpLink
        to="/auswertung"
        icon="percent"
        title={t('jumpAnalysis')}
        meta={t('jumpAnalysisMeta', { sum: format.money(ownCents) })}
      />
      <JumpLink
        to="/profil"
        icon="globe"
        title={t('jumpProfile')}
        meta={profile.live ? t('jumpProfileMeta', { n: profile.requests, month }) : t('jumpProfileOff')}
      />
      <JumpLink
        to="/verbindungen"
        icon="plug"
        title={t('jumpConnections')}
        meta={t('jumpConnectionsMeta', { time: format.time(fetchedAt) })}
      />
      <JumpLink
        to="/team"
        icon="users"
        title={t('jumpTeam')}
        meta={adviser ? t('jumpTeamMeta', { name: adviser.name }) : t('jumpTeamNone')}
      />
    </nav>
  )
}

interface JumpLinkProps {
  readonly to: Path
  readonly icon: IconName
  readonly title: string
  /**
   * Finished text: sums, times and names are formatted by the caller, as JumpLink does no
   * translating.
   */
  readonly meta: string
}

const JumpLink = ({ to, icon, title, meta }: JumpLinkProps) => (
  <Link to={to}>
    <Icon name={icon} />
    <b>{title}</b>
    <span className="meta">{meta}</span>
  </Link>
)
