/*
 * Draws one job as a tile with its light, customer, amount and next step. cardTarget decides what
 * the tile is: a link to a document, or a button that starts the offer where there is no target.
 * Both forms share their attributes and handlers, so the rack can carry either of them.
 */
import { Icon, type Light, StatusLight, useWords, wholeCodes } from '@kavold/ui'
import { useFormat } from '../../blocks/format'
import { RecordLink } from '../../browser/links'
import type { JobCard } from '../../data/views/jobs/job-board'
import { cardTarget } from './card-targets'
import { cardWords } from './card-words'
import { jobsWords } from './jobs.i18n'
import type { CarriedCard } from './use-carried-card'

/** The lights that colour the tab of a card. */
const markedLights: readonly Light[] = ['wait', 'sug', 'stop', 'ok']

interface JobCardTileProps {
  readonly card: JobCard
  /** The address is about it. */
  readonly isNamed: boolean
  /**
   * Reached only from the button, so only for requests: they are the one kind without a target.
   */
  readonly onStartOffer: (card: JobCard) => void
  readonly carry: CarriedCard['cardProps']
}

/** A job on the rack. It opens the document of its next step, and can be held over another lane. */
export function JobCardTile({ card, isNamed, onStartOffer, carry }: JobCardTileProps) {
  const target = cardTarget(card)
  // useFinger finds the card by data-job and reads the job's id from it, so it belongs on the
  // outermost element. An undefined value leaves the attribute out, as data-s for a light that
  // isn't marked.
  const shared = {
    className: 'tcard',
    'data-row': '',
    'data-job': card.job.id,
    'aria-current': isNamed || undefined,
    'data-s': markedLights.includes(card.light) ? card.light : undefined,
    ...carry(card),
  }
  return target ? (
    <RecordLink {...shared} {...target}>
      <CardFace card={card} />
    </RecordLink>
  ) : (
    <button type="button" {...shared} onClick={() => onStartOffer(card)}>
      <CardFace card={card} />
    </button>
  )
}

function CardFace({ card }: Pick<JobCardTileProps, 'card'>) {
  const { meta, amount, next } = cardWords(card, useWords(jobsWords), useFormat())
  // A card without a customer shows an empty name. An amount of null comes as words, so it is
  // styled like the meta text.
  return (
    <>
      <StatusLight s={card.light} size="s" />
      <b>{card.customer?.name}</b>
      <span className="meta">{wholeCodes(meta)}</span>
      <span className="amt">{card.amountCents === null ? <span className="meta">{amount}</span> : amount}</span>
      <span className="next">
        <Icon name="chev" />
        {next}
      </span>
    </>
  )
}
