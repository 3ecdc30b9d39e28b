import { Desk } from './desk'
import { OfficeRail } from './rail'

/** The desk of the daily work. */
export default function OfficeShell() {
  return <Desk rail={<OfficeRail />} />
}
