/*
 * Puts a search field over the thread groups and keeps the typed text as its only state. Each
 * change runs useFoundThreads again, which narrows the groups to the hits, or returns undefined
 * and so brings up the sentence for no match. The selected thread comes from outside and goes into
 * the search too, since one without entries has to be added by hand.
 */
import { Icon, useLanguage, useWords } from '@kavold/ui'
import { useState } from 'react'
import { useWorld } from '../../data/react'
import type { Thread } from '../../data/records/threads'
import { findThreads } from '../../data/views/threads/thread-search'
import { groupThreads, type ThreadGroups } from '../../data/views/threads/threads'
import { conversationWords } from '../../threads/conversation.i18n'
import { type SelectProps, ThreadGroupsList } from './thread-groups'

interface ThreadListProps extends Pick<SelectProps, 'onSelect'> {
  readonly selected: Thread | undefined
}

/** The conversations, and a search over all that was said in them. */
export function ThreadList({ selected, onSelect }: ThreadListProps) {
  const t = useWords(conversationWords)
  const [query, setQuery] = useState('')
  const groups = useFoundThreads(query, selected)
  return (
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
        <ThreadGroupsList groups={groups} selectedId={selected?.id ?? ''} onSelect={onSelect} />
      ) : (
        <p>{t('noMatch', { query: query.trim() })}</p>
      )}
      <p className="talk-help">{t('sub')}</p>
    </nav>
  )
}

/** The groups with only the threads that hold the text. Nothing when none does. One that is about to begin leads its group. */
function useFoundThreads(query: string, selected: Thread | undefined): ThreadGroups | undefined {
  const world = useWorld()
  const found = findThreads(world, query, useLanguage())
  const { waiting, documents, office } = groupThreads(world)
  // Filtering by id keeps the order that groupThreads gave.
  const isFound = ({ id }: Thread) => found.has(id)
  // Has to stay below useWorld and useLanguage, because hooks must run in the same order on each
  // render.
  if (found.size === 0) return undefined
  // A selected thread without entries holds no text to find, so it goes in front of the documents
  // past the filter. It must not come out of groupThreads there as well, or it would be listed
  // twice.
  const toBegin = selected && selected.entries.length === 0 ? [selected] : []
  return {
    waiting: waiting.filter(isFound),
    documents: [...toBegin, ...documents.filter(isFound)],
    office: office.filter(isFound),
  }
}
