/*
 * Draws the assistant's card about a paper that runs out, has run out or has been renewed. The
 * paper's light, worked out for today, chooses the head, the date format and the text. While the
 * paper is due, the text also names the customers who insist on it, provided that an offer is
 * waiting. The follow button stores an answer through the hook, and its sentence stays on the card
 * for as long as the paper is still followed.
 */
import { Attachment, Button, MessageText } from '@kavold/ui'
import { fillFigures } from '../../blocks/figures'
import { type Format, useTexts } from '../../blocks/format'
import { useWorld } from '../../data/react'
import type { TuviMessage } from '../../data/records/assistant'
import type { Paper } from '../../data/records/papers'
import type { World } from '../../data/records/world'
import { stampDate } from '../../data/values/dates'
import { folderFigures, offersWaitingOnPaper, type PaperLight, paperLight } from '../../data/views/papers/papers'
import { staysOnPaper } from '../../data/views/tuvi/follows'
import { APPLICATION } from '../../papers/application'
import { fillPaperText } from '../../papers/fill-paper-text'
import { type MessageTranslator, messageWords } from '../messages.i18n'
import { MessageFrame } from './message-frame'
import { useAnswer } from './use-answer'

/**
 * The "satisfies" clause makes the compiler ask for a head for each light, while "as const" keeps
 * the exact text keys. A paper whose light is "unk" shares the head of a renewed one.
 */
const heads = {
  wait: 'paperHead',
  stop: 'paperExpiredHead',
  ok: 'paperRenewedHead',
  unk: 'paperRenewedHead',
} as const satisfies Record<PaperLight, unknown>

/** A paper of the firm's folder runs out. */
export function PaperCard({ message }: { readonly message: TuviMessage }) {
  const { t, format } = useTexts(messageWords)
  const world = useWorld()
  const answer = useAnswer(message)
  const paper = world.papers.get(message.refs.paperId)
  if (!paper) return null

  const light = paperLight(paper, stampDate(world.now))
  // Decides between the two families of text: due papers get the expiry wording and the short
  // date, the others the renewed or endless wording.
  const isDue = light === 'wait' || light === 'stop'
  const title = fillPaperText(format.text(paper.title), paper, format)
  // A new paper is valid into another year.
  const date = paper.validUntil ? format.date(paper.validUntil, isDue ? 'short' : 'numeric') : undefined
  // One sentence for two moments: it is said when the button is pressed, and shown as the answer
  // line afterwards.
  const follows = t('ansFollowPaper', { title })
  return (
    <MessageFrame
      message={message}
      head={t(heads[light])}
      source={t(date ? 'whySrc_paper' : 'whySrc_paperEndless', { title, date })}
      attachments={
        <Attachment
          icon="folder"
          to={`/mappe?id=${paper.id}`}
          title={t('paperFolder')}
          small={t('paperFolderSmall', folderFigures(world))}
        />
      }
      quick={
        <>
          {paper.renewal && (
            <Button sm to={`/mappe?id=${paper.id}${APPLICATION}`}>
              {t('quickApplication')}
            </Button>
          )}
          <Button sm kind="quiet" onClick={() => answer('follow', follows)}>
            {t('quickFollowPaper')}
          </Button>
        </>
      }
      line={message.answered?.choice === 'follow' && staysOnPaper(world, paper) ? follows : ''}
    >
      <MessageText>
        {isDue
          ? fillFigures(
              t(light === 'stop' ? 'paperExpired' : 'paperText'),
              { title, date },
              { asked: whoAsks(world, paper, t, format) },
            )
          : fillFigures(t(date ? 'paperRenewed' : 'paperEndless'), { title, date })}
      </MessageText>
    </MessageFrame>
  )
}

/** Who can't do without the paper, while an offer of theirs waits for it. */
function whoAsks(world: World, paper: Paper, t: MessageTranslator, format: Format): string {
  // The empty list makes flatMap drop an entry. That happens to customers who don't always ask for
  // the paper, and to those who aren't on record.
  const names = paper.requiredBy.flatMap(({ customerId, how }) =>
    how === 'always' ? (world.customers.get(customerId)?.name ?? []) : [],
  )
  const waiting = offersWaitingOnPaper(world, paper)
  // Both sides are needed: two names without a waiting offer give no sentence, nor does a waiting
  // offer without a name.
  if (names.length === 0 || waiting.length === 0) return ''
  // One draft among the waiting offers is enough for the first wording; the second needs all of
  // them to be past that state.
  const isWritten = waiting.some(({ offer }) => offer.state === 'draft')
  return t(isWritten ? 'paperAsked' : 'paperAskedSent', { names: format.list(names), n: names.length })
}
