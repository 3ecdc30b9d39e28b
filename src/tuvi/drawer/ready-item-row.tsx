/*
 * Draws one prepared item with its light, title, details and a button to its target. The item's
 * `kind` selects the translation keys and the figures. Offers awaiting confirmation get more: a
 * trail of what has happened so far and a switch for following up. That switch keeps no state of
 * its own; it sends a command and shows whatever the item says on the next drawing.
 */
import { Button, StatusLight, StepTrail } from '@kavold/ui'
import type { ReactNode } from 'react'
import { fillFigures } from '../../blocks/figures'
import { type Format, useTexts } from '../../blocks/format'
import { useRun } from '../../data/react'
import type { Target } from '../../data/views/target'
import type { OfferTrailStep, ReadyItem } from '../../data/views/tuvi/ready-items'
import { type AskTranslator, askWords, templateOf } from '../ask.i18n'

/**
 * Narrows the union to the one kind that carries the offer's id and its follow-up fields, so the
 * switch can't be given another item.
 */
type UnconfirmedItem = Extract<ReadyItem, { readonly kind: 'unconfirmed' }>

interface ReadyItemRowProps {
  readonly item: ReadyItem
  readonly onGo: (target: Target) => void
}

/** Something prepared, with the way to it. */
export function ReadyItemRow({ item, onGo }: ReadyItemRowProps) {
  const { t, format } = useTexts(askWords)
  return (
    <li>
      <StatusLight s={item.s} size="s" />
      <div>
        <b>{titleOf(item, t)}</b>
        <p className="meta">{metaOf(item, t, format)}</p>
        {item.kind === 'unconfirmed' && (
          <>
            <StepTrail label={t('trail_label')} steps={item.trail.map((step) => trailStep(step, t, format))} />
            <FollowToggle item={item} />
          </>
        )}
      </div>
      <Button sm kind="quiet" onClick={() => onGo(item.target)}>
        {t(`item_${item.kind}_act`)}
      </Button>
    </li>
  )
}

/**
 * Only an unconfirmed offer names its customer; each other kind has a fixed title found by its
 * name.
 */
const titleOf = (item: ReadyItem, t: AskTranslator): string =>
  item.kind === 'unconfirmed'
    ? t('item_unconfirmed_title', { customer: item.facts.customer })
    : t(`item_${item.kind}_title`)

/**
 * `kind` and `facts` are unpacked together in the parameter, which lets the compiler tell in each
 * case below which facts there are. Passing them separately would lose that link.
 */
function metaOf({ kind, facts }: ReadyItem, t: AskTranslator, format: Format): ReactNode {
  const fill = (key: Parameters<typeof templateOf>[1], figures: Readonly<Record<string, string>>) =>
    fillFigures(templateOf(format.lang, key), figures)
  switch (kind) {
    case 'reminders': {
      const { count: n } = facts
      // One reminder needs another sentence, not just another noun. So the number works twice: it
      // picks the template here, and `nInvoices` words the count that goes into it.
      return fill(n === 1 ? 'item_reminders_meta_one' : 'item_reminders_meta', { n: t('nInvoices', { n }) })
    }
    case 'matches': {
      const { count: n, cents } = facts
      const figures = { n: t('nIncoming', { n }), sum: format.money(cents) }
      return fill(n === 1 ? 'item_matches_meta_one' : 'item_matches_meta', figures)
    }
    case 'positions':
      return fill('item_positions_meta', { n: t('nLines', { n: facts.lines }), number: facts.number })
    case 'unconfirmed':
      return fill('item_unconfirmed_meta', { number: facts.number, times: t('nTimes', { n: facts.times }) })
  }
}

/**
 * Past steps carry a light, the waiting step carries the mark for the current place, and a
 * follow-up still to come has only its label.
 */
function trailStep(step: OfferTrailStep, t: AskTranslator, format: Format) {
  switch (step.kind) {
    case 'sent':
      return { s: step.s, label: t('trail_sent', { date: format.date(step.on) }) }
    case 'followedUp':
      return { s: step.s, label: t('trail_followedUp', { date: format.date(step.on) }) }
    case 'waiting':
      return { current: step.current, label: t('trail_waiting', { day: step.day }) }
    case 'followUp':
      return { label: t('trail_followUp', { date: format.date(step.on) }) }
  }
}

function FollowToggle({ item: { offerId, facts, followUp, followUpOn } }: { readonly item: UnconfirmedItem }) {
  const { t, format } = useTexts(askWords)
  const run = useRun()
  const { number } = facts
  // The message for switching on names the day when one is known, and otherwise does without it.
  const followed = followUpOn
    ? t('followOnToast', { number, date: format.date(followUpOn) })
    : t('followOnPlain', { number })
  // Both the command and the message go by the state before the press. If the offer is being
  // followed, the command gets `false` and the message says that following has ended.
  const toggle = () =>
    run(({ commands }) => commands.offers.setFollowUp(offerId, !followUp), {
      say: followUp ? t('followOffToast', { number }) : followed,
    })
  return (
    <Button sm data-follow="" aria-pressed={followUp} onClick={toggle}>
      {t(followUp ? 'following' : 'follow')}
    </Button>
  )
}
