/*
 * Builds the two side rails of the desk, one for the daily work and one for the settings. Both
 * turn their list of places into entries through `useRailItems` and share the home link and the
 * plate that tells how the data stands. Counts come from the world, while the plate comes from the
 * stand and the acting person.
 */
import { type Light, Rail, type RailItem, useOverlay, useToast, useWords } from '@kavold/ui'
import { useIsPhoneWide } from '../browser/phone-width'
import { useNav } from '../browser/place'
import { usePerson, useStand, useWorld } from '../data/react'
import { stampClock } from '../data/values/dates'
import { navCounts } from '../data/views/day/nav-counts'
import { waitingItems } from '../data/views/outbox'
import { openMessages } from '../data/views/tuvi/messages'
import { useDemoState } from '../states/demo-state'
import { type RailPlace, settingsPlaces, workPlaces } from './rails'
import { shellWords } from './shell.i18n'

/** The areas of the office, with what waits in each. */
export function OfficeRail() {
  const t = useWords(shellWords)
  const { open } = useOverlay()
  const workspace = useWorld((world) => world.workspace.name)
  // Several props below are filled by hooks called in place. They have to run on every render in
  // the same order, so none of them may move behind a condition.
  return (
    <Rail
      product="parvi"
      home={useHome()}
      workspace={workspace}
      workspaceLabel={t('switchWorkspace', { name: workspace })}
      onWorkspace={() => open('ov-ws')}
      items={useRailItems(workPlaces)}
      current={useNav()}
      foot={[
        { id: 'einstellungen', icon: 'sliders', label: t('settings'), to: '/vorlagen' },
        { id: 'tastatur', icon: 'keyboard', label: t('keyboard'), onClick: () => open('ov-keys') },
        { id: 'weitere', icon: 'grid', label: t('more'), onClick: () => open('ov-family') },
      ]}
      stand={useStandPlate()}
    />
  )
}

/**
 * The first entry has no path and answers with a toast; the others lead to their screens. No
 * settings place names a count, so these entries carry none. The foot is the way back to the daily
 * work.
 */
export function SettingsRail() {
  const t = useWords(shellWords)
  const toast = useToast()
  return (
    <Rail
      product="parvi"
      home={useHome()}
      navLabel={t('settings')}
      items={[
        { id: 'parvi', icon: 'building', label: t('setOffice'), onClick: () => toast(t('officeSettingSaid')) },
        ...useRailItems(settingsPlaces),
      ]}
      current={useNav()}
      foot={[{ id: 'zurueck', icon: 'back', label: t('backToWork'), to: '/start' }]}
      stand={useStandPlate()}
    />
  )
}

/** On a phone the mark leads back to the phone's own screens, which nothing else in the office does. */
const useHome = () => (useIsPhoneWide() ? '/' : '/start')

/**
 * Swaps the `word` key for its translation and the `count` key for a number, adds the path, and
 * passes on the rest of the place, such as `calm` and `sepBefore`, unchanged.
 */
function useRailItems(places: readonly RailPlace[]): readonly RailItem[] {
  const t = useWords(shellWords)
  const world = useWorld()
  // A new workspace has nothing to count.
  const isEmpty = useDemoState() === 'empty'
  // `messages` is no part of `navCounts`, so it is added here under the key that a place may name.
  // A place whose count is 0 ends up with undefined, just like one that names no count.
  const counts = { ...navCounts(world), messages: openMessages(world).length }
  return places.map(({ word, count, ...place }) => ({
    ...place,
    label: t(word),
    to: `/${place.id}`,
    count: (!isEmpty && count && counts[count]) || undefined,
  }))
}

/** Whether everything that was done at the desk is sent, and when that was read. */
function useStandPlate() {
  const t = useWords(shellWords)
  const { open } = useOverlay()
  const person = usePerson()
  const stand = useStand()
  const now = useWorld((world) => world.now)
  const isWaiting = waitingItems(stand, 'office', person).length > 0
  // The order matters: no stand gives 'none', then being offline outranks waiting items. Offline
  // with two items waiting shows 'unk', not 'wait'.
  const s: Light = !stand ? 'none' : !stand.online ? 'unk' : isWaiting ? 'wait' : 'ok'
  return { s, word: t('standWord'), value: stampClock(stand?.at ?? now), onClick: () => open('ov-stand') }
}
