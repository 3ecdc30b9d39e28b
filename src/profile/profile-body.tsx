/*
 * Renders the firm's profile from two sources: `content` holds the texts, switches and chosen ids,
 * while `world` supplies the catalogue behind those ids, the answer record, the price book and the
 * firm's name. The body passes its props on to the facts block, then lists services, places and
 * papers. Places and papers disappear when there are none, whereas the services heading stays.
 */
import { callAddress, Icon, Plate, Plates, type Translator } from '@kavold/ui'
import type { ReactNode } from 'react'
import type { Format } from '../blocks/format'
import type { Paper } from '../data/records/papers'
import type { ProfileDraft } from '../data/records/profile'
import type { World } from '../data/records/world'
import { answersSameDay } from '../data/views/profile/profile'
import { highestHourlyRate } from '../data/views/profile/profile-rates'
import { fillPaperText } from '../papers/fill-paper-text'
import './profile-body.css'
import type { profilePageWords } from './profile-page.i18n'

export type ProfileTranslator = Translator<(typeof profilePageWords)['en']>

interface ProfileBodyProps {
  readonly world: World
  /** What the page says: the published copy, or the draft in the editor. */
  readonly content: ProfileDraft
  /**
   * They appear in the order given. With an empty list the heading and the closing note go too.
   */
  readonly papers: readonly Paper[]
  /** The words and formats of the language in which the page is read. */
  readonly t: ProfileTranslator
  readonly format: Format
  /** The rank of its headings: a preview stands deeper in its page. */
  readonly heading?: 'h2' | 'h3'
}

/** What the firm's public page tells: who they are, how to reach them, what they do and can prove. */
export function ProfileBody({ heading: Heading = 'h2', ...page }: ProfileBodyProps) {
  // Everything except the heading rank is kept together in `page`, so it can be handed to
  // `ProfileFacts` whole.
  const { world, content, papers, t, format } = page
  const { services, areas } = world.profile.catalogue
  // The loop runs over the catalogue and not over the chosen ids. The catalogue therefore sets the
  // order, and a chosen id that it doesn't contain is left out without an error. The services
  // below follow the same rule.
  const places = areas.filter(({ id }) => content.areas.includes(id)).map(({ name }) => name)
  return (
    <div className="profile-body">
      <p className="lead">{format.text(content.about)}</p>
      <ProfileFacts {...page} />
      <Heading>{t('services')}</Heading>
      <ul className="svc two">
        {services
          .filter(({ id }) => content.services.includes(id))
          .map(({ id, icon, title, line }) => (
            <li key={id}>
              <Icon name={icon} />
              <span>
                <b>{format.text(title)}</b> <span className="muted">{format.text(line)}</span>
              </span>
            </li>
          ))}
      </ul>
      {places.length > 0 && <p className="small muted">{t('areas', { places: format.list(places) })}</p>}
      {papers.length > 0 && (
        <>
          <Heading>{t('papers')}</Heading>
          <Plates label={t('papers')}>
            {papers.map((paper) => (
              <Plate
                key={paper.id}
                s="ok"
                title={format.text(paper.title)}
                src={fillPaperText(format.text(paper.line), paper, format)}
                state={paperValidityText(paper, t, format)}
              />
            ))}
          </Plates>
          <p className="small muted">{t('papersNote', { firm: world.workspace.name })}</p>
        </>
      )}
    </div>
  )
}

/** What a client wants to know first. */
function ProfileFacts({ world, content, t, format }: ProfileBodyProps) {
  // Only the answer and the rate have a switch. Hours and phone are rendered whatever they
  // contain.
  const { showAnswer, showRate, hours, phone } = content
  // Null means that there is no rate to name. The check below compares with null, so a rate of 0
  // would still be shown.
  const rate = highestHourlyRate(world)
  return (
    <div className="pubfacts">
      {showAnswer && answersSameDay(world.profile) && <Fact label={t('factAnswer')}>{t('factAnswerSame')}</Fact>}
      <Fact label={t('factOffice')}>{format.text(hours)}</Fact>
      <Fact label={t('factPhone')}>
        <PhoneLink phone={phone} />
      </Fact>
      {showRate && rate !== null && (
        <Fact label={t('factRate')}>{t('factRateValue', { rate: format.money(rate) })}</Fact>
      )}
    </div>
  )
}

/**
 * The number is displayed exactly as written; only the link target goes through `callAddress`.
 */
export const PhoneLink = ({ phone }: { readonly phone: string }) => (
  <a className="whole" href={callAddress(phone)}>
    {phone}
  </a>
)

const Fact = ({ label, children }: { readonly label: string; readonly children: ReactNode }) => (
  <div className="fact">
    <span className="lab">{label}</span>
    <span className="val">{children}</span>
  </div>
)

/**
 * An end date comes first, whatever `shown` says. Without one, 'since' takes the first four
 * characters of `issuedOn`, so that text has to begin with the year: '2026-03-01' gives '2026'.
 */
function paperValidityText({ validUntil, shown, issuedOn }: Paper, t: ProfileTranslator, format: Format): string {
  if (validUntil !== null) return t('paperUntil', { date: format.date(validUntil, 'numeric') })
  return shown === 'since' ? t('paperSince', { year: issuedOn.slice(0, 4) }) : t('paperPermanent')
}
