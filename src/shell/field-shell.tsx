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
  useOverlay,
  useWords,
} from '@kavold/ui'
import type { ComponentProps, ReactNode } from 'react'
import { useDemoState } from '../states/demo-state'
import { StateNotices } from '../states/notices'
import { useStateBody } from '../states/state-body'
import { type PhoneCounts, usePhoneStand } from './phone'
import { shellWords } from './shell.i18n'
import { useArriving } from './use-arriving'

export interface FieldShellProps {
  readonly time: string
  readonly offline?: boolean
  readonly appbar: ComponentProps<typeof AppBar>
  readonly nav?: 'heute' | 'angebot' | 'beleg' | 'tuvi' | 'none'
  readonly counts?: PhoneCounts
  /** The screen's main action. */
  readonly primary?: ReactNode
  /** Stands under the main area, such as the answers to a message. */
  readonly answers?: ReactNode
  readonly sheet?: BottomSheetProps | undefined
  readonly children?: ReactNode
}

/** The phone of somebody on site. */
export function FieldShell({
  time,
  offline,
  appbar,
  nav = 'none',
  counts,
  primary,
  answers,
  sheet,
  children,
}: FieldShellProps) {
  const t = useWords(shellWords)
  const language = useLanguage()
  const arriving = useArriving()
  const { open } = useOverlay()
  const { s, what, label } = usePhoneStand()
  const stateBody = useStateBody({ board: false, heading: false, phone: true })
  const empty = useDemoState() === 'empty'
  const shown = (count: number | undefined) => (empty ? undefined : count || undefined)
  return (
    <div className={classNames('screen field', arriving && 'is-arriving')}>
      <PhoneFrame lang={language}>
        <StatusBar time={time} offline={offline} stand={{ s, word: what, label, onClick: () => open('ov-stand') }} />
        <AppBar {...appbar} />
        <PhoneMain>
          <StateNotices place="phone" />
          {stateBody ?? children}
        </PhoneMain>
        {!stateBody && primary && <PrimaryBar label={t('fieldPrimary')}>{primary}</PrimaryBar>}
        {!stateBody && answers}
        <NavBar
          items={[
            { to: '/heute-mobil', icon: 'home', label: t('fieldToday'), current: nav === 'heute' },
            { to: '/angebot-mobil', icon: 'offer', label: t('fieldOffer'), current: nav === 'angebot' },
            {
              to: '/beleg-mobil',
              icon: 'receipt',
              label: t('fieldReceipt'),
              current: nav === 'beleg',
              count: shown(counts?.beleg),
            },
            {
              to: '/tuvi-mobil',
              icon: 'tuvi',
              label: t('fieldTuvi'),
              current: nav === 'tuvi',
              count: shown(counts?.tuvi),
            },
          ]}
        />
        {sheet && <BottomSheet {...sheet} />}
        <Toast />
      </PhoneFrame>
    </div>
  )
}
