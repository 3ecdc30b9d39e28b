import { Button, Chip, useToast, useWords } from '@kavold/ui'
import type { Offer } from '../../data/records/offers'
import type { World } from '../../data/records/world'
import { stampClock, stampDate } from '../../data/values/dates'
import type { OfferSheetVersion } from '../../data/views/looks'
import { offerSentOn } from '../../data/views/offer-details'
import { offerEditorWords } from '../../panes/offer-editor.i18n'
import { useFormat } from '../../view/format'
import { printPage } from '../../view/print'

interface DocBarProps {
  readonly world: World
  readonly offer: Offer
  readonly shown: OfferSheetVersion
}

/** Where the offer stands, and its sheet as a PDF. */
export function DocBar({ world, offer, shown: { number: n } }: DocBarProps) {
  const t = useWords(offerEditorWords)
  const format = useFormat()
  const toast = useToast()
  const isDraft = offer.state === 'draft'
  return (
    <div className="docbar">
      <StateChip offer={offer} />
      <span className="muted">
        {isDraft
          ? t('versionSaved', { n, time: stampClock(world.now) })
          : t('versionSentOn', { n, date: format.date(offerSentOn(offer)) })}
      </span>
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

function StateChip({ offer }: Pick<DocBarProps, 'offer'>) {
  const t = useWords(offerEditorWords)
  const format = useFormat()
  const { state, opens, confirmation, declination } = offer
  if (state === 'draft') return <Chip>{t('chipDraft')}</Chip>
  if (confirmation) return <Chip s="sign">{t('chipConfirmed', { date: format.date(stampDate(confirmation.at)) })}</Chip>
  if (declination) return <Chip s="stop">{t('chipDeclined', { date: format.date(stampDate(declination.at)) })}</Chip>
  return (
    <Chip s="wait">
      {opens.length > 0
        ? t('chipOpened', { times: opens.length })
        : t('chipSent', { date: format.date(offerSentOn(offer)) })}
    </Chip>
  )
}
