/*
 * Shows the colleague's name and title above the thread's readers; without a colleague the
 * subtitle is left out, but the heading and the readers stay, because the remaining props go
 * straight to ThreadReaders.
 */
import { useTexts } from '../../../blocks/format'
import type { Person } from '../../../data/records/people'
import { conversationWords } from '../../../threads/conversation.i18n'
import { type PaneProps, ThreadReaders } from './readers'

export function ColleagueThreadPane({ colleague, ...place }: PaneProps & { readonly colleague: Person | undefined }) {
  const { t, format } = useTexts(conversationWords)
  return (
    <>
      <h2>{t('docColleague')}</h2>
      {colleague && (
        <p className="sub">
          {colleague.name}, {format.text(colleague.title)}
        </p>
      )}
      <ThreadReaders {...place} />
    </>
  )
}
