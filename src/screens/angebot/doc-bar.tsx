/*
 * Draws the bar above an offer's sheet: a chip for where the offer stands, a muted line naming the
 * version on view, and the buttons. The version line compares the number of the shown sheet with
 * the one on the offer, while the chip also weighs the outcome and the news from the client.
 * Nothing is stored here, so both follow the world and the offer handed in.
 */
import { Button, Chip, useToast, useWords } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { printPage } from '../../browser/print'
import { wasHandedOver } from '../../data/records/lines'
import type { Offer } from '../../data/records/offers'
import type { World } from '../../data/records/world'
import { stampClock } from '../../data/values/dates'
import type { OfferSheetVersion } from '../../data/views/looks'
import { clientNews } from '../../data/views/offers/client-news'
import { offerSentOn } from '../../data/views/offers/offer-details'
import { clientNewsWords } from '../../offers/client-news.i18n'
import { offerEditorWords } from '../../offers/offer-editor.i18n'
import { useOutcome } from './outcome'

interface DocBarProps {
  readonly world: World
  readonly offer: Offer
  readonly shown: OfferSheetVersion
}

/** Where the offer stands, and its sheet as a PDF. */
export function DocBar({ world, offer, shown: { number: n } }: DocBarProps) {
  const { t, format } = useTexts(offerEditorWords)
  const toast = useToast()
  const isDraft = offer.state === 'draft'
  // A shown number above the offer's own belongs to a version not sent yet, so it gets no date:
  // with offer.version 2, a sheet numbered 3 reads as new and one numbered 2 as sent on its day.
  const sentVersion =
    n > offer.version ? t('versionNew', { n }) : t('versionSentOn', { n, date: format.date(offerSentOn(offer)) })
  const version = isDraft ? t('versionSaved', { n, time: stampClock(world.now) }) : sentVersion
  return (
    <div className="docbar">
      <StateChip world={world} offer={offer} />
      <span className="muted">{version}</span>
      <div className="actions">
        {isDraft && (
          <Button kind="quiet" sm icon="mic" onClick={() => toast(t('describeAgainSaid'))}>
            {t('describeAgain')}
          </Button>
        )}
        <Button kind="quiet" sm icon="download" aria-label={t('pdfLabel')} onClick={printPage}>
          {t('pdf')}
        </Button>
      </div>
    </div>
  )
}

function StateChip({ world, offer }: Pick<DocBarProps, 'world' | 'offer'>) {
  const { t, format } = useTexts(offerEditorWords)
  // The hooks stand before the early returns below, so that React meets them in the same order on
  // every render.
  const outcome = useOutcome(world, offer)
  const tNews = useWords(clientNewsWords)
  const { asksIn, timesOpened: times } = clientNews(world, offer)
  // The first match wins: an offer opened 3 times whose client has asked something shows the
  // question and not the count.
  if (offer.state === 'draft') return <Chip>{t('chipDraft')}</Chip>
  if (outcome) return <Chip s={outcome.s}>{outcome.label}</Chip>
  if (asksIn) return <Chip s="wait">{tNews('asked')}</Chip>
  return (
    <Chip s="wait">
      {times > 0
        ? t('chipOpened', { times })
        : t(wasHandedOver(offer) ? 'chipHandedOver' : 'chipSent', { date: format.date(offerSentOn(offer)) })}
    </Chip>
  )
}
