import { Desk } from './desk'
import { SettingsRail } from './rail'

/** The desk of the settings: quieter, since nothing rings here. */
export default function SettingsShell() {
  return <Desk rail={<SettingsRail />} />
}
