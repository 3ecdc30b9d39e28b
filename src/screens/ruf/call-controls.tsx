/*
 * Renders the bar of buttons used during a call. Most of them flip a named switch that the parent
 * owns, and their look is read back from that switch. Hanging up is the exception: it may first
 * show the protocol for sending before it leads to the conversation.
 */
import { CallBar, CallButton, type IconName, useWords } from '@kavold/ui'
import { useState } from 'react'
import { useGo } from '../../browser/links'
import type { Thread } from '../../data/records/threads'
import type { World } from '../../data/records/world'
import type { Protocol } from './protocol'
import { callWords } from './ruf.i18n'
import type { CallSwitch, CallSwitches } from './switches'
import { useProtocolPreview } from './use-protocol-preview'

interface SwitchButton {
  readonly name: CallSwitch
  readonly word: 'mute' | 'camera' | 'sheet' | 'point' | 'call'
  readonly icon: IconName
  /** While it is on, if that looks different. */
  readonly iconOn?: IconName
}

/**
 * icon is the look while the switch is off, and iconOn replaces it while on; without iconOn the
 * same icon serves both. Mind the opposite senses: muted being on means the microphone is silent,
 * so its crossed-out icon is iconOn, while for the camera the crossed-out icon is the off state.
 */
const buttons: readonly SwitchButton[] = [
  { name: 'muted', word: 'mute', icon: 'mic', iconOn: 'mic-off' },
  { name: 'camera', word: 'camera', icon: 'video-off', iconOn: 'video' },
  { name: 'sheet', word: 'sheet', icon: 'file' },
  { name: 'pointing', word: 'point', icon: 'pointer' },
  { name: 'calling', word: 'call', icon: 'bell' },
]

interface CallControlsProps {
  readonly world: World
  readonly protocol: Protocol
  readonly thread: Thread
  readonly switches: CallSwitches
}

/** Everything that one presses during a call. */
export function CallControls({ world, thread, protocol, switches: { isOn, toggle } }: CallControlsProps) {
  const t = useWords(callWords)
  const go = useGo()
  const preview = useProtocolPreview(world, thread, protocol)
  // Holds the very list that was last previewed and is undefined until then. The comparison is by
  // reference, so it relies on protocol.points keeping its identity until the points change.
  const [shownPoints, setShownPoints] = useState<Protocol['points']>()
  const toConversation = () => go({ to: '/gespraeche', search: { id: thread.id } })
  /** What was agreed is shown once, to be sent. Whoever hangs up again keeps it for the next call. */
  const hangUp = () => {
    // The first hang-up with a preview at hand remembers the list and shows it. A second one with
    // the same list goes straight to the conversation. If a point was noted in between, the list
    // is a different one and is previewed again. Without a preview the first press already leaves.
    if (preview && shownPoints !== protocol.points) {
      setShownPoints(protocol.points)
      preview(toConversation)
    } else toConversation()
  }
  return (
    <CallBar label={t('barLabel')}>
      {buttons.map(({ name, word, icon, iconOn = icon }) => (
        <CallButton key={name} icon={isOn(name) ? iconOn : icon} pressed={isOn(name)} onClick={() => toggle(name)}>
          {t(word)}
        </CallButton>
      ))}
      <CallButton icon="file" expanded={isOn('transcript')} onClick={() => toggle('transcript')}>
        {t('notes')}
      </CallButton>
      <CallButton icon="hangup" end onClick={hangUp}>
        {t('hangup')}
      </CallButton>
    </CallBar>
  )
}
