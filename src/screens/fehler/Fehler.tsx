/*
 * Shows a handover to the tax adviser in which the export did not arrive. The three row states are
 * fixed in the markup, while the month, the counts of files and bookings, the organisation and the
 * time are derived from the world. One id and one time are computed up front and reused, so the
 * notice, the board and the technical panel tell the same story.
 */
import { Board, BoardHead, BoardRows, Button, KeyValueRows, MainHead, Notice, Panel, Row, useToast } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { SpecimenLine } from '../../blocks/specimen'
import { useWorld } from '../../data/react'
import { addMinutes } from '../../data/values/dates'
import { lastAdviser } from '../../data/views/months/close'
import { handoverPackage } from '../../data/views/months/handover-package'
import { Work } from '../../shell/work'
import { errorScreenWords } from './fehler.i18n'

/** A month's package for the tax adviser of which one part didn't arrive. */
export default function Fehler() {
  const { t, format } = useTexts(errorScreenWords)
  const toast = useToast()
  const world = useWorld()
  // May be undefined, which is why the subtitle reads the organisation through optional chaining;
  // the text then receives no organisation, and the page still renders.
  const adviser = lastAdviser(world)
  const { month, files, bookings } = handoverPackage(world)
  // Takes just the part of the slug before its first hyphen: "nord-holz" contributes "nord", and a
  // slug without a hyphen goes in whole.
  const id = `paket-${month}-${world.profile.slug.split('-')[0]}`
  // One minute before the world's now, so at 14:05 the delivery is said to have failed at 14:04.
  const time = format.time(addMinutes(world.now, -1))
  return (
    <Work here={t('title')}>
      <MainHead title={t('title')} sub={t('sub', { organisation: adviser?.guest?.organisation })} />
      <div className="stack">
        <SpecimenLine>{t('example')}</SpecimenLine>
        <Notice
          s="stop"
          title={t('noticeTitle')}
          actions={
            <>
              <Button kind="primary" to="/verbindungen">
                {t('renew')}
              </Button>
              <Button onClick={() => toast(t('againSaid'))}>{t('again')}</Button>
            </>
          }
        >
          <p>{t('noticeText', { time })}</p>
        </Notice>
        <Board rows>
          <BoardHead title={t('boardTitle', { month: format.month(month) })} sub={t('boardSub', { id })} no={3} />
          <BoardRows>
            <Row s="ok" title={t('listTitle')} meta={t('listMeta', { n: bookings })} val={t('arrived')} />
            <Row s="ok" title={t('receiptsTitle')} meta={t('receiptsMeta', { n: files })} val={t('arrived')} />
            <Row s="stop" title={t('exportTitle')} meta={t('exportMeta')} val={t('notArrived')} />
          </BoardRows>
        </Board>
        <Panel title={t('techTitle')}>
          <KeyValueRows
            rows={[
              { dt: t('kvAnswer'), dd: t('kvAnswerText', { time: `${time}:42` }) },
              { dt: t('kvId'), dd: t('kvIdText', { id }) },
              { dt: t('kvNext'), dd: t('kvNextText') },
              { dt: t('kvMonth'), dd: t('kvMonthText') },
            ]}
          />
        </Panel>
      </div>
    </Work>
  )
}
