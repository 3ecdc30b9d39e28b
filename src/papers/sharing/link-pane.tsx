/*
 * Shows a share that is past the request stage: to whom it went, how it ends or ended, its log and
 * its settings. The caller's isActive decides both the sentence about the end and the one button,
 * which withdraws a running link or begins another share. Withdrawing runs a command at once,
 * while sharing again just opens the overlay.
 */
import { Button, KeyValueRows, useOverlay, useWords } from '@kavold/ui'
import { type Format, useTexts } from '../../blocks/format'
import { useRun } from '../../data/react'
import type { PaperShare } from '../../data/records/papers'
import { type CivilDate, stampDate } from '../../data/values/dates'
import { folderWords } from '../folder.i18n'
import type { FolderTranslator } from '../state-text'
import { LinkLog } from './link-log'
import { shareCustomerName, shareFacts } from './share-facts'
import type { SharePaneProps } from './share-pane-props'

/** Papers that were sent by a link: who has opened it, and the way to end it or to share once more. */
export function LinkPane({ share, world, isActive }: SharePaneProps & { readonly isActive: boolean }) {
  const { t, format } = useTexts(folderWords)
  const { about, ...facts } = shareFacts(share, t, format)
  // An id without a paper in the world gives no title, so that the list has no holes.
  const titles = share.papers.flatMap((id) => {
    const paper = world.papers.get(id)
    return paper ? [format.text(paper.title)] : []
  })
  return (
    <>
      <h2>{t('shareHead', { customer: shareCustomerName(share, world) })}</h2>
      <p className="sub">
        {about ? t('shareSub', { ...facts, about }) : t('shareSubNoAbout', facts)}{' '}
        {linkEndText(share, isActive, stampDate(world.now), t, format)}
      </p>
      <LinkLog share={share} world={world} />
      <KeyValueRows
        rows={[
          { dt: t('kvPapers'), dd: format.list(titles) },
          { dt: t('kvLink'), dd: t('kvLinkValue', { name: share.to.name }) },
          { dt: t('kvDownload'), dd: t(share.sent?.allowDownload ? 'kvDownloadOn' : 'kvDownloadOff') },
        ]}
      />
      <div className="actions">{isActive ? <Withdraw id={share.id} /> : <ShareAgain id={share.id} />}</div>
    </>
  )
}

function linkEndText(
  { sent, withdrawn }: PaperShare,
  isActive: boolean,
  today: CivilDate,
  t: FolderTranslator,
  format: Format,
): string {
  // The withdrawal is tested first, since isActive alone can't tell a withdrawn link from an
  // expired one.
  if (withdrawn) return t('linkWithdrawn', { date: format.dated(stampDate(withdrawn.at), today) })
  return t(isActive ? 'linkActive' : 'linkExpired', { until: sent && format.dated(sent.validUntil, today) })
}

function Withdraw({ id }: { readonly id: string }) {
  const t = useWords(folderWords)
  const run = useRun()
  return (
    <Button sm onClick={() => run(({ commands }) => commands.papers.withdraw(id), { say: t('withdrawSaid') })}>
      {t('withdraw')}
    </Button>
  )
}

/**
 * The id travels as `again`: the dialog then begins with this share's recipient and with those of
 * its papers that can still be used. Nothing goes out before the person sends it there.
 */
function ShareAgain({ id }: { readonly id: string }) {
  const t = useWords(folderWords)
  const { open } = useOverlay()
  return (
    <Button sm onClick={() => open('ov-mappe-teilen', { again: id })}>
      {t('shareAgain')}
    </Button>
  )
}
