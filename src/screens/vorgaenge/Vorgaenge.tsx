/*
 * Shows the jobs screen: a head with two actions, the rack of cards, a legend for the lights and a
 * note on declined offers. The world is read once here and handed to the rack and the declined
 * note, so both draw from the same state. The button for a new request only opens an overlay by
 * its id, and the overlay itself is mounted at the end of the page.
 */
import { Button, Legend, MainHead, PlateNote, useOverlay, useWords } from '@kavold/ui'
import { useWorld } from '../../data/react'
import { jobsToBillCount } from '../../data/views/jobs/job-board'
import { Work } from '../../shell/work'
import { DeclinedNote } from './declined-note'
import { jobsWords } from './jobs.i18n'
import { JobsRack } from './jobs-rack'
import { NoteRequestOverlay } from './request-dialog'

/** Every job as a card, from the request to the money on the account. */
export default function Vorgaenge() {
  const t = useWords(jobsWords)
  const world = useWorld()
  const { open } = useOverlay()
  const toBill = jobsToBillCount(world)
  // With nothing to bill the count is undefined rather than 0, so the button gets no number at
  // all.
  const actions = (
    <>
      <Button icon="plus" onClick={() => open('ov-anfrage')}>
        {t('noteRequest')}
      </Button>
      <Button kind="primary" icon="invoice" to="/rechnung" count={toBill || undefined}>
        {t('bill')}
      </Button>
    </>
  )
  return (
    <Work>
      <MainHead title={t('title')} sub={t('sub')} actions={actions} />
      <JobsRack world={world} />
      <div className="cols">
        <PlateNote>
          <b>{t('plateLead')}</b> {t('plateNote')} {t('plateKeys')}
        </PlateNote>
        <Legend
          label={t('legendLabel')}
          items={[
            { s: 'unk', word: t('legendUnk') },
            { s: 'wait', word: t('legendWait') },
            { s: 'sign', word: t('legendSign') },
            { s: 'sug', word: t('legendSug') },
            { s: 'stop', word: t('legendStop') },
            { s: 'ok', word: t('legendOk') },
          ]}
        />
      </div>
      <DeclinedNote world={world} />
      <NoteRequestOverlay />
    </Work>
  )
}
