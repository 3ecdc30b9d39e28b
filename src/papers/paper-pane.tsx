/*
 * Puts together the detail pane of one paper, from the sign and the file down to its earlier
 * versions. Paper and world come in as props, and most blocks appear only if the paper gives
 * cause: confirming while nobody has, renewal if there is an end date, and a plate for each offer
 * that waits on it. The pane changes data through the confirm command alone; the blocks inside
 * bring their own actions.
 */
import { Button, KeyValueRows, Panel, Plate, WhoChip } from '@kavold/ui'
import { useTexts } from '../blocks/format'
import { useRun } from '../data/react'
import { customerName } from '../data/records/customers'
import { wasHandedOver } from '../data/records/lines'
import type { World } from '../data/records/world'
import { stampDate } from '../data/values/dates'
import { offerStage } from '../data/views/offers/client-news'
import type { OfferStatus } from '../data/views/offers/offers'
import { offersWaitingOnPaper, type WaitingOffer } from '../data/views/papers/papers'
import { offerSums } from '../data/views/sums'
import { fillPaperText } from './fill-paper-text'
import { folderWords } from './folder.i18n'
import { paperFacts } from './paper-facts'
import { PaperFileBox } from './paper-file'
import type { PaperPaneProps } from './paper-pane-props'
import { PaperSign } from './paper-sign'
import { RenewalBlock } from './renewal-block'

/** One paper of the folder: until when it counts, its file, who has it, and how it renews. */
export function PaperPane({ paper, world, onSelect }: PaperPaneProps) {
  const { t, format } = useTexts(folderWords)
  const { title, about, caution, confirmed, validUntil } = paper
  // A person the world does not know gives an empty name instead of an error, and the row with the
  // confirmation still appears.
  const nameOf = (personId: string) => world.people.get(personId)?.name ?? ''
  return (
    <>
      <h2>{format.text(title)}</h2>
      <p className="sub">{fillPaperText(format.text(about), paper, format)}</p>
      <PaperSign paper={paper} today={stampDate(world.now)} />
      {!confirmed && <ConfirmDates paper={paper} />}
      <PaperFileBox paper={paper} />
      <KeyValueRows rows={paperFacts(paper, world, t, format, nameOf)} />
      {caution && <p className="small muted">{format.text(caution)}</p>}
      {validUntil !== null && <RenewalBlock paper={paper} world={world} onSelect={onSelect} />}
      {offersWaitingOnPaper(world, paper).map((waiting) => (
        <WaitingOfferPlate key={waiting.offer.id} waiting={waiting} world={world} />
      ))}
      <EarlierVersions paper={paper} />
    </>
  )
}

/**
 * Shown while the paper has no confirmation, so it disappears once the command has gone through
 * and the world brings the confirmed paper.
 */
function ConfirmDates({ paper: { id, title } }: Pick<PaperPaneProps, 'paper'>) {
  const { t, format } = useTexts(folderWords)
  const run = useRun()
  // The id is enough, since the command confirms the dates as they are recorded; nothing typed
  // goes along.
  const confirm = () =>
    run(({ commands }) => commands.papers.confirm(id), { say: t('confirmedSaid', { title: format.text(title) }) })
  return (
    <div className="actions">
      <Button sm kind="primary" onClick={confirm}>
        {t('confirmDates')}
      </Button>
    </div>
  )
}

/**
 * Partial on purpose of the lookup below: a stage without an entry gives undefined, and the plate
 * then names no state for the offer.
 */
const offerWords: Partial<Record<OfferStatus, 'hangsDraft' | 'hangsSent' | 'hangsOpened'>> = {
  draft: 'hangsDraft',
  sent: 'hangsSent',
  opened: 'hangsOpened',
}

function WaitingOfferPlate({ waiting, world }: { readonly waiting: WaitingOffer; readonly world: World }) {
  const { t, format } = useTexts(folderWords)
  // `days` may be null, and the plate then shows no state of its own at the side. Below zero it
  // reads as expired, while 0 still counts as a number of days.
  const { offer, days } = waiting
  // A sent offer needs a second look below: if it was handed over rather than sent, another word
  // replaces 'hangsSent'. The other stages use their word directly.
  const state = offerWords[offerStage(world, offer)]
  return (
    <Plate
      s="wait"
      to={`/angebot?id=${offer.id}`}
      title={t('hangsTitle', { number: offer.number })}
      src={t('hangsSrc', {
        customer: customerName(world, offer.customerId),
        gross: format.money(offerSums(world, offer).grossCents),
        state: state && t(state === 'hangsSent' && wasHandedOver(offer) ? 'hangsHandedOver' : state),
      })}
      state={days !== null && (days < 0 ? t('signExpired') : t('valueDays', { n: days }))}
    />
  )
}

/**
 * Lists the replaced versions in the order in which the paper holds them. A paper without the list
 * counts as one with an empty list. The chip shows the year of issue, the first four characters of
 * the date: '2025-10-20' gives '2025'. The position serves as the key, since the entries are read
 * without an id.
 */
function EarlierVersions({ paper: { previous = [] } }: Pick<PaperPaneProps, 'paper'>) {
  const { t, format } = useTexts(folderWords)
  // Leaves out the whole panel, so that no heading stands over an empty list.
  if (previous.length === 0) return null
  return (
    <Panel title={t('previousTitle')} sub={previous.length}>
      <ul className="list">
        {previous.map(({ issuedOn, validUntil, replacedOn, file }, place) => {
          // The day of replacement is part of both wordings below, with or without an end date, so
          // it is formatted once for the two.
          const on = format.date(replacedOn, 'numeric')
          return (
            <li key={place}>
              <WhoChip guest initials={issuedOn.slice(0, 4)} />
              <span>
                <b>{file.checksum ? file.name : t('fileNone')}</b>
                <span className="meta">
                  {validUntil === null
                    ? t('previousLineNone', { on })
                    : t('previousLine', { until: format.date(validUntil, 'numeric'), on })}
                </span>
              </span>
            </li>
          )
        })}
      </ul>
    </Panel>
  )
}
