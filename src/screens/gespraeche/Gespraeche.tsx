import { Button, Icon, MainHead, useLanguage, useWords } from '@kavold/ui'
import { useState } from 'react'
import { useFormat } from '../../blocks/format'
import { useSelection } from '../../browser/selection'
import { useWorld } from '../../data/react'
import type { Thread } from '../../data/records/threads'
import { findThreads } from '../../data/views/threads/thread-search'
import { groupThreads, type ThreadGroups } from '../../data/views/threads/threads'
import { BackToChosen } from '../../shell/details'
import { Work } from '../../shell/work'
import { conversationWords } from '../../threads/conversation.i18n'
import { isCallable, threadTitle } from '../../threads/thread-facts'
import { ThreadView } from '../../threads/thread-view'
import './gespraeche.css'
import { ThreadInspector } from './inspector/thread-inspector'
import { ThreadGroupsList } from './thread-groups'

/** Every conversation, the chosen one at its full length, and the document that it is about. */
export default function Gespraeche() {
  const t = useWords(conversationWords)
  const fmt = useFormat()
  const world = useWorld()
  const { waiting, documents, office } = groupThreads(world)
  const ids = [...waiting, ...documents, ...office].map(({ id }) => id)
  const [selectedId, select] = useSelection(ids, ids[0] ?? '')
  const selected = world.threads.get(selectedId)
  return (
    <Work
      here={selected && threadTitle(world, selected, t, fmt)}
      inspector={selected && { label: t('inspectorLabel'), children: <ThreadInspector thread={selected} /> }}
    >
      <div className={selected ? 'talk-desk' : undefined}>
        <MainHead
          title={t('title')}
          sub={t('sub')}
          actions={
            selected &&
            isCallable(selected) && (
              <Button sm icon="video" to={`/ruf?id=${selected.id}`}>
                {t('call')}
              </Button>
            )
          }
        />
        {selected ? <Conversations selected={selected} onSelect={select} /> : <p>{t('none')}</p>}
      </div>
    </Work>
  )
}

interface ConversationsProps {
  readonly selected: Thread
  readonly onSelect: (threadId: string) => void
}

function Conversations({ selected, onSelect }: ConversationsProps) {
  const t = useWords(conversationWords)
  const [query, setQuery] = useState('')
  const groups = useFoundThreads(query)
  return (
    <div className="talk">
      <nav className="talk-list" aria-label={t('listLabel')}>
        <search className="talk-search">
          <Icon name="search" size="s" />
          <input
            type="search"
            placeholder={t('searchPlaceholder')}
            aria-label={t('searchLabel')}
            value={query}
            onChange={(event) => setQuery(event.target.value)}
          />
        </search>
        {groups ? (
          <ThreadGroupsList groups={groups} selectedId={selected.id} onSelect={onSelect} />
        ) : (
          <p>{t('noMatch', { query: query.trim() })}</p>
        )}
      </nav>
      <ThreadView key={selected.id} thread={selected} back={<BackToChosen />} />
    </div>
  )
}

/** The groups with only the threads that hold the text. Nothing when none does. */
function useFoundThreads(query: string): ThreadGroups | undefined {
  const world = useWorld()
  const found = findThreads(world, query, useLanguage())
  const { waiting, documents, office } = groupThreads(world)
  const isFound = ({ id }: Thread) => found.has(id)
  if (found.size === 0) return undefined
  return { waiting: waiting.filter(isFound), documents: documents.filter(isFound), office: office.filter(isFound) }
}
