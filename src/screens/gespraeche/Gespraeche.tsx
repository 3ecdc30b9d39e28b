/*
 * Lays out the conversation desk: a list, the chosen thread and an inspector beside it. The
 * world's threads are grouped first, the first of them becomes the fallback selection, and the
 * chosen id is then resolved back to a thread. Title, call button, inspector and thread view all
 * hang on that one resolved thread.
 */
import { Button, MainHead, useRootClass } from '@kavold/ui'
import { useTexts } from '../../blocks/format'
import { useSelection } from '../../browser/selection'
import { useWorld } from '../../data/react'
import { isCallable } from '../../data/records/threads'
import { threadById } from '../../data/views/threads/thread-by-id'
import { groupThreads } from '../../data/views/threads/threads'
import { BackToChosen } from '../../shell/details'
import { Work } from '../../shell/work'
import { conversationWords } from '../../threads/conversation.i18n'
import { threadTitle } from '../../threads/thread-facts'
import { ThreadView } from '../../threads/thread-view'
import './gespraeche.css'
import { ThreadInspector } from './inspector/thread-inspector'
import { ThreadList } from './thread-list'

/** Every conversation, the chosen one at its full length, and the document that it is about. */
export default function Gespraeche() {
  const { t, format } = useTexts(conversationWords)
  const world = useWorld()
  const { waiting, documents, office } = groupThreads(world)
  // The order of the spread decides the default: with nothing waiting, the first document thread
  // wins, then the first office thread. It is undefined when all three groups are empty.
  const [first] = [...waiting, ...documents, ...office]
  const [selectedId, select] = useSelection({ has: (id) => threadById(world, id) !== undefined }, first?.id ?? '')
  // Undefined when the id matches no thread, so the parts below check it. ThreadView is keyed by
  // the thread's id, which makes React mount it afresh on a switch instead of carrying local state
  // over.
  const selected = threadById(world, selectedId)
  useRootClass('has-talk-desk', first !== undefined)
  return (
    <Work
      here={selected && threadTitle(world, selected, t, format)}
      inspector={selected && { label: t('inspectorLabel'), children: <ThreadInspector thread={selected} /> }}
    >
      <div className={first !== undefined ? 'talk-desk' : undefined}>
        <MainHead
          title={t('title')}
          sub={first === undefined && t('sub')}
          actions={
            selected &&
            isCallable(selected) && (
              <Button sm icon="video" to={`/ruf?id=${selected.id}`}>
                {t('call')}
              </Button>
            )
          }
        />
        {first !== undefined ? (
          <div className="talk">
            <ThreadList selected={selected} onSelect={select} />
            {selected ? (
              <ThreadView key={selected.id} thread={selected} back={<BackToChosen />} />
            ) : (
              <p className="talk-none">{t('noneChosen')}</p>
            )}
          </div>
        ) : (
          <p>{t('none')}</p>
        )}
      </div>
    </Work>
  )
}
