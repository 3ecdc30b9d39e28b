import { TopBar, type TopBarProps, useOverlay, useWords } from '@kavold/ui'
import { memo } from 'react'
import { useTexts } from '../blocks/format'
import { useScreenData, useShellName } from '../browser/place'
import { titleWords } from '../browser/titles.i18n'
import { usePerson, useStand, useWorld } from '../data/react'
import { overdueWithReminderCount } from '../data/views/day/nav-counts'
import { deriveHints, hintsForPerson, unreadWaitingCount } from '../data/views/hints/hints'
import { useDemoState } from '../states/demo-state'
import { stateWords } from '../states/states.i18n'
import { shellWords } from './shell.i18n'

export interface PathProps {
  /** Names the record that is open, where that says more than the screen's title. An empty text leaves the area alone. */
  readonly here?: string | undefined
  /** The record that is chosen when one goes back to the area. */
  readonly areaId?: string | undefined
}

/** The way to the screen: the area under which the route table has it, and the screen or its record. */
function useCrumbs({ here, areaId }: PathProps) {
  const titles = useWords(titleWords)
  const { screen = 'start', nav, parent } = useScreenData()
  const isArea = !nav || !parent
  const area = isArea ? screen : parent
  const place = here ?? (isArea ? '' : titles(screen))
  const path = `/${area === 'settings' ? 'vorlagen' : area}` as const
  const way = { label: titles(area), to: areaId === undefined ? path : (`${path}?id=${areaId}` as const) }
  return place ? [way, { label: place }] : [way]
}

/**
 * Where one is, and what is at hand everywhere. In the settings nothing rings. It stays as it is while one chooses among
 * the records of a screen.
 */
export const DeskTopBar = memo(function DeskTopBar(path: PathProps) {
  const crumbs = useCrumbs(path)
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
})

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
