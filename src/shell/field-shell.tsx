/*
 * Builds the phone screen: status bar, title bar, main area, main action, navigation and overlays
 * inside one frame. A body from `useStateBody` takes the place of the children and also removes
 * the subtitle, the main action and the answers, because those belong to content that isn't on
 * show. The status bar, notices, navigation, sheet and toast stay in either case.
 */
import {
  AppBar,
  BottomSheet,
  type BottomSheetProps,
  classNames,
  NavBar,
  PhoneFrame,
  PhoneMain,
  PrimaryBar,
  StatusBar,
  Toast,
  useLanguage,
  useWords,
} from '@kavold/ui'
import type { ComponentProps, ReactNode } from 'react'
import { useScreenData } from '../browser/place'
import { StateNotices } from '../states/notices'
import { useStateBody } from '../states/state-body'
import { usePhoneCounts, usePhoneStatus } from './phone'
import { shellWords } from './shell.i18n'
import { useArriving } from './use-arriving'

interface FieldShellProps {
  readonly appbar: ComponentProps<typeof AppBar>
  /** The screen's main action. */
  readonly primary?: ReactNode
  /** Stands under the main area, such as the answers to a message. */
  readonly answers?: ReactNode
  readonly sheet?: BottomSheetProps | undefined
  readonly children?: ReactNode
}

/** The phone of somebody on site. */
export function FieldShell({ appbar, primary, answers, sheet, children }: FieldShellProps) {
  const t = useWords(shellWords)
  const language = useLanguage()
  const arriving = useArriving()
  // Decides the whole layout below, so it is read once here. Null or undefined lets the children
  // through.
  const stateBody = useStateBody({ board: false, heading: false, phone: true })
  return (
    <div className={classNames('screen field', arriving && 'is-arriving')}>
      <PhoneFrame lang={language}>
        <StatusBar {...usePhoneStatus()} />
        {/* What stands under the title tells of the record, which isn’t there then. */}
        <AppBar {...appbar} sub={stateBody ? undefined : appbar.sub} />
        <PhoneMain>
          <StateNotices place="phone" />
          {stateBody ?? children}
        </PhoneMain>
        {!stateBody && primary && <PrimaryBar label={t('fieldPrimary')}>{primary}</PrimaryBar>}
        {!stateBody && answers}
        <PhoneBar />
        {sheet && <BottomSheet {...sheet} />}
        <Toast />
      </PhoneFrame>
    </div>
  )
}

/**
 * Each `id` serves three ends: it is the path, the value compared with the current place, and the
 * key into the phone's counts. Renaming one here alone breaks all three links.
 */
const places = [
  { id: 'heute-mobil', icon: 'home', word: 'fieldToday' },
  { id: 'angebot-mobil', icon: 'offer', word: 'fieldOffer' },
  { id: 'beleg-mobil', icon: 'receipt', word: 'fieldReceipt' },
  { id: 'tuvi-mobil', icon: 'tuvi', word: 'fieldTuvi' },
] as const

function PhoneBar() {
  const t = useWords(shellWords)
  // A screen without its own `nav` stands for itself; one with `nav` lights up the entry it names
  // instead.
  const { screen, nav = screen } = useScreenData()
  const counts = usePhoneCounts()
  // A count of 0, or an id that has no count, becomes undefined, so the bar is never handed a
  // zero.
  return (
    <NavBar
      items={places.map(({ id, icon, word }) => ({
        to: `/${id}`,
        icon,
        label: t(word),
        current: id === nav,
        count: counts[id] || undefined,
      }))}
    />
  )
}
