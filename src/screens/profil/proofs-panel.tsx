/*
 * Lists the papers as papersByExpiry orders them and lets a person with the issue right put each
 * on the public page or take it off. Proof works out the paper's light once, for the lamp and for
 * the sentence that useProofText chooses. The switch holds no state of its own: it runs
 * setOnProfile and shows what the paper in the world says.
 */
import { Button, Chip, Panel, StatusLight, useWords } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { SwitchInput } from '../../blocks/switch'
import { useRights, useRun } from '../../data/react'
import type { Paper } from '../../data/records/papers'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { type PaperLight, paperLight, papersByExpiry, paperUsable } from '../../data/views/papers/papers'
import { paperOnPage } from '../../data/views/profile/profile'
import { profileEditorWords } from './profile-editor.i18n'

/** The folder's papers, each with a switch for the public page. */
export function ProofsPanel({ world }: { readonly world: World }) {
  const t = useWords(profileEditorWords)
  return (
    <Panel title={t('papersTitle')} sub={t('papersSub')}>
      <ul>
        {papersByExpiry(world).map((paper) => (
          <Proof key={paper.id} paper={paper} world={world} />
        ))}
      </ul>
      <p className="small muted">{t('papersNote')}</p>
      <div className="actions">
        <Button sm icon="folder" to="/mappe">
          {t('openFolder')}
        </Button>
      </div>
    </Panel>
  )
}

/**
 * A component for each paper, because its hooks couldn't be called inside the list's map, where
 * their number would change with the papers.
 */
function Proof({ paper, world }: { readonly paper: Paper; readonly world: World }) {
  const { t, format } = useTexts(profileEditorWords)
  const run = useRun()
  // The right alone isn't enough to switch a paper on: it must be usable today as well. One that
  // is already on stays switchable, so an expired paper can still be taken off the page.
  const maySwitch = useRights().issue
  const { id, onProfile } = paper
  const today = stampDate(world.now)
  const s = paperLight(paper, today)
  // Also goes into the switch's name, so that the switches of the list can be told apart without
  // seeing the row.
  const title = format.text(paper.title)
  return (
    <li className="np static">
      <StatusLight s={s} size="s" />
      <span>
        <b>
          {title}
          {paperOnPage(world, paper) === 'waiting' && (
            <Chip s="wait" icon="bell">
              {t('paperNotPublic')}
            </Chip>
          )}
        </b>
        <span className="meta">{useProofText(paper, s)}</span>
      </span>
      <SwitchInput
        name={t('paperOn', { title })}
        checked={onProfile}
        disabled={!maySwitch || (!onProfile && !paperUsable(paper, today))}
        onChange={(on) => run(({ commands }) => commands.papers.setOnProfile(id, on))}
      />
    </li>
  )
}

/** What the paper's validity means for the page. */
function useProofText({ issuer, validUntil }: Paper, light: PaperLight): string {
  // This is a hook too, so Proof has to call it at each render, without a condition.
  const { t, format } = useTexts(profileEditorWords)
  // Stays empty for a paper without an end.
  const date = validUntil && format.date(validUntil, 'numeric')
  if (light === 'unk') return t('paperUnconfirmed')
  if (light === 'stop') return t('paperExpired', { date })
  if (light === 'wait') return t('paperExpiring', { date })
  // The three lights above are settled by now, so only the date counts: with one the sentence
  // names issuer and end, without one the paper reads as permanent.
  return date ? t('paperUntil', { issuer, date }) : t('paperPermanent', { issuer })
}
