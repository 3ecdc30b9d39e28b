import { TopBar, type TopBarProps, useOverlay, useWords } from '@kavold/ui'
import { useTexts } from '../blocks/format'
import { useShellName } from '../browser/place'
import { usePerson, useStand, useWorld } from '../data/react'
import { overdueWithReminderCount } from '../data/views/day/nav-counts'
import { deriveHints, hintsForPerson, unreadWaitingCount } from '../data/views/hints/hints'
import { useDemoState } from '../states/demo-state'
import { stateWords } from '../states/states.i18n'
import { shellWords } from './shell.i18n'

/** Where one is, and what is at hand everywhere. In the settings nothing rings. */
export function DeskTopBar({ crumbs }: Pick<TopBarProps, 'crumbs'>) {
  const t = useWords(shellWords)
  const states = useWords(stateWords)
  const { open } = useOverlay()
  const { name = '', initials = '', role } = useWorld(({ people }) => people).get(usePerson()) ?? {}
  const ringing = useRinging()
  return (
    <TopBar
      crumbs={crumbs}
      note={{
        word: t('sampleData'),
        title: t('sampleDataTitle'),
        label: states('sampleChipLabel'),
        onClick: () => open('ov-sample'),
      }}
      onCommand={() => open('ov-cmd')}
      who={{
        initials,
        label: t('personLabel', { name, role: role ? t(`role_${role}`) : '' }),
        onClick: () => open('ov-person'),
      }}
      {...(useShellName() === 'office' && ringing)}
    />
  )
}

/** The colleagues who are here too, the assistant's drafts and the news. */
function useRinging(): Pick<TopBarProps, 'presence' | 'tuvi' | 'hints'> {
  const { t, format } = useTexts(shellWords)
  const { open } = useOverlay()
  const world = useWorld()
  const stand = useStand()
  const person = world.people.get(usePerson())
  const isEmpty = useDemoState() === 'empty'

  const present = (stand?.present ?? []).flatMap((id) => world.people.get(id) ?? [])
  const drafts = isEmpty ? 0 : overdueWithReminderCount(world)
  const hints = hintsForPerson(deriveHints(world), person)
  const unread = isEmpty ? 0 : unreadWaitingCount(hints, new Set(stand?.readHints))
  return {
    presence: {
      people: present.map(({ initials }) => ({ initials })),
      label: t('presenceHere', { names: format.list(present.map(({ name }) => name)) }),
    },
    tuvi: {
      s: 'sug',
      word: drafts === 0 ? t('tuviReady') : drafts === 1 ? t('tuviDraft') : t('tuviDrafts', { n: drafts }),
      onClick: () => open('ov-tuvi'),
    },
    hints: {
      count: unread,
      label: unread > 0 ? t('hintsNew', { n: unread }) : t('hints'),
      onClick: () => open('ov-hints'),
    },
  }
}
