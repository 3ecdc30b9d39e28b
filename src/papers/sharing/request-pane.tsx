/*
 * Shows a request with a plate for each asked paper that is found, a sentence on how many can't be
 * used, and the ways on. The ids are looked up once, and the plates and both counts share that
 * list, so they agree with each other. The share button sends nothing itself; it opens the overlay
 * with this request as the beginning.
 */
import { Button, Plate, Plates, useOverlay } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import type { Paper } from '../../data/records/papers'
import { type CivilDate, stampDate } from '../../data/values/dates'
import { paperDaysLeft, paperLight, paperUsable } from '../../data/views/papers/papers'
import { folderWords } from '../folder.i18n'
import { shareCustomerName, shareFacts } from './share-facts'
import type { SharePaneProps } from './share-pane-props'

/** A customer's request: which of the papers are there, and the way to the mail that answers it. */
export function RequestPane({ share, world }: SharePaneProps) {
  const { t, format } = useTexts(folderWords)
  const { open } = useOverlay()
  const today = stampDate(world.now)
  const { about, ...facts } = shareFacts(share, t, format)
  const date = share.request && format.date(stampDate(share.request.at))
  // The empty array makes flatMap drop an id without a paper: pp-a, pp-old and pp-gone leave two
  // papers, so n is 2.
  const papers = share.papers.flatMap((id) => world.papers.get(id) ?? [])
  // With pp-a usable and pp-old expired, k is 1 of n = 2, and the sentence says that some are
  // lacking.
  const k = papers.filter((paper) => !paperUsable(paper, today)).length
  const n = papers.length
  // Without an offer in the world the button that leads to it is left out.
  const offer = world.offers.get(share.offerId)
  return (
    <>
      <h2>{t('reqTitle', { customer: shareCustomerName(share, world) })}</h2>
      <p className="sub">{about ? t('reqSub', { ...facts, about, date }) : t('reqSubNoAbout', { ...facts, date })}</p>
      <Plates list label={t('reqLabel')}>
        {papers.map((paper) => (
          <AskedPaper key={paper.id} paper={paper} today={today} />
        ))}
      </Plates>
      <p className="small">{k === 0 ? t('reqAllHere', { n, name: share.to.name }) : t('reqSomeNot', { k, n })}</p>
      <div className="actions">
        <Button sm icon="share" onClick={() => open('ov-mappe-teilen', { shareId: share.id })}>
          {t('shareNow')}
        </Button>
        {offer && (
          <Button sm kind="quiet" to={`/angebot?id=${offer.id}`}>
            {t('toOffer', { number: offer.number })}
          </Button>
        )}
      </div>
    </>
  )
}

function AskedPaper({ paper, today }: { readonly paper: Paper; readonly today: CivilDate }) {
  const { t, format } = useTexts(folderWords)
  const s = paperLight(paper, today)
  const date = paper.validUntil && format.date(paper.validUntil, 'numeric')
  // The texts for all four lights are built before s picks one, so each entry has to cope with any
  // paper, also with one whose date is null because it has no end.
  const told = {
    stop: { src: t('plateExpired', { date }), state: t('plateMissing') },
    unk: { src: t('plateUnconfirmed'), state: t('plateOpen') },
    wait: { src: t('plateSoon', { date }), state: t('valueDays', { n: paperDaysLeft(paper, today) }) },
    ok: { src: date ? t('plateUntil', { date }) : t('plateNoExpiry'), state: t('plateHave') },
  }[s]
  return <Plate item s={s} title={format.text(paper.title)} {...told} />
}
