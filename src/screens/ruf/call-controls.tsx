import { type Address, CallBar, CallButton, type IconName, useWords } from '@kavold/ui'
import type { Thread } from '../../data/records/threads'
import { callWords } from './ruf.i18n'
import type { CallSwitch, CallSwitches } from './switches'

interface SwitchButton {
  readonly name: CallSwitch
  readonly word: 'mute' | 'camera' | 'sheet' | 'point' | 'call'
  readonly icon: IconName
  /** While it is on, if that looks different. */
  readonly iconOn?: IconName
}

const buttons: readonly SwitchButton[] = [
  { name: 'muted', word: 'mute', icon: 'mic', iconOn: 'mic-off' },
  { name: 'camera', word: 'camera', icon: 'video-off', iconOn: 'video' },
  { name: 'sheet', word: 'sheet', icon: 'file' },
  { name: 'pointing', word: 'point', icon: 'pointer' },
  { name: 'calling', word: 'call', icon: 'bell' },
]

interface CallControlsProps {
  readonly thread: Thread
  readonly switches: CallSwitches
}

/** Where the call began: at its conversation, or at the offer as long as nothing was said about it. */
const placeBefore = ({ id, about, entries }: Thread): Address =>
  entries.length > 0 ? `/gespraeche?id=${id}` : `/angebot?id=${about}`

/** Everything that one presses during a call. */
export function CallControls({ thread, switches: { isOn, toggle } }: CallControlsProps) {
  const t = useWords(callWords)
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
      <CallButton icon="hangup" end to={placeBefore(thread)}>
        {t('hangup')}
      </CallButton>
    </CallBar>
  )
}
