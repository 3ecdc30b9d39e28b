import { Attachment, Button, MessageText } from '@kavold/ui'
import { fillFigures } from '../../blocks/figures'
import { type Format, useTexts } from '../../blocks/format'
import { useWorld } from '../../data/react'
import type { TuviMessage } from '../../data/records/assistant'
import type { Paper } from '../../data/records/papers'
import type { World } from '../../data/records/world'
import { offersWaitingOnPaper, papersDue } from '../../data/views/papers/papers'
import { fillPaperText } from '../../papers/fill-paper-text'
import { type MessageTranslator, messageWords } from '../messages.i18n'
import { MessageFrame } from './message-frame'
import { useAnswer } from './use-answer'

/** A paper of the firm's folder runs out. */
export function PaperCard({ message }: { readonly message: TuviMessage }) {
  const { t, format } = useTexts(messageWords)
  const world = useWorld()
  const answer = useAnswer(message)
  const paper = world.papers.get(message.refs.paperId ?? '')
  if (!paper || paper.validUntil === null) return null

  const title = fillPaperText(format.text(paper.title), paper, format)
  const date = format.date(paper.validUntil)
  const follows = t('ansFollowPaper', { title })
  const expiring = papersDue(world).length
  return (
    <MessageFrame
      message={message}
      source={t('whySrc_paper', { title, date })}
      attachments={
        <Attachment
          icon="folder"
          to="/mappe"
          title={t('paperFolder')}
          small={t('paperFolderSmall', { valid: world.papers.size - expiring, expiring })}
        />
      }
      quick={
        <>
          <Button sm to={`/mappe?id=${paper.id}:antrag`}>
            {t('quickApplication')}
          </Button>
          <Button sm kind="quiet" onClick={() => answer('follow', follows)}>
            {t('quickFollowPaper')}
          </Button>
        </>
      }
      line={message.answered?.choice === 'follow' ? follows : ''}
    >
      <MessageText>
        {fillFigures(t('paperText'), { title, date }, { asked: whoAsks(world, paper, t, format) })}
      </MessageText>
    </MessageFrame>
  )
}

/** Who can't do without the paper, while an offer of theirs waits for it. */
function whoAsks(world: World, paper: Paper, t: MessageTranslator, format: Format): string {
  const names = paper.requiredBy.flatMap(({ customerId, how }) =>
    how === 'always' ? (world.customers.get(customerId)?.name ?? []) : [],
  )
  const isWaited = offersWaitingOnPaper(world, paper).length > 0
  return names.length > 0 && isWaited ? t('paperAsked', { names: format.list(names) }) : ''
}
