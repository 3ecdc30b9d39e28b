/*
 * Lays out the page about connections: a head, the board with one row per connection, a note, two
 * explaining panels and a closing note. It reads the whole world once and hands it down to the
 * board, so the board and the date worked out here rest on the same state. Apart from that date
 * the page has fixed texts and holds no state of its own.
 */
import { Button, EffectList, MainHead, Panel, PlateNote } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { useWorld } from '../../data/react'
import { stampDate } from '../../data/values/dates'
import { lastWorkingDayBefore } from '../../data/views/connections/connections'
import { Work } from '../../shell/work'
import { connectionWords } from './connections.i18n'
import { ConnectionsBoard } from './connections-board'
import './verbindungen.css'

/** What the workspace exchanges data with, and what holds for every connection. */
export default function Verbindungen() {
  const { t, format } = useTexts(connectionWords)
  const world = useWorld()
  // Counted from the world's own now, not from the clock of the browser. The same value goes into
  // the link's id and, formatted, into its label, so the date a person reads is the date the
  // target page is asked for.
  const readUntil = lastWorkingDayBefore(stampDate(world.now))
  return (
    <Work>
      <MainHead look="explains" title={t('title')} sub={t('sub')} />
      <div className="stack">
        <ConnectionsBoard world={world} />
        <p className="small muted">{t('addNote')}</p>
        <div className="cols">
          <Panel title={t('neverTitle')}>
            <EffectList
              items={[
                { icon: 'lock', text: t('never1') },
                { icon: 'lock', text: t('never2') },
                { icon: 'lock', text: t('never3') },
                { icon: 'lock', text: t('never4') },
              ]}
            />
          </Panel>
          <Panel title={t('disturbedTitle')}>
            <p className="small">{t('disturbedText')}</p>
            <div className="actions">
              <Button sm to={`/teilweise?id=${readUntil}`}>
                {t('disturbedLink', { date: format.date(readUntil) })}
              </Button>
            </div>
          </Panel>
        </div>
        <PlateNote>{t('family')}</PlateNote>
      </div>
    </Work>
  )
}
