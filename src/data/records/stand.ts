import type { CivilDate, Stamp } from '../values/dates'
import type { Text3 } from '../values/text3'

/** A photo as a device keeps it until it can be sent. Its bytes lie apart from it, under the same id. */
export interface PhotoRecord {
  readonly id: string
  readonly name: string
  readonly type: string
  readonly bytes: number
  readonly by: string
  readonly at: Stamp
}

/** Something that waits on a device to be sent. */
export interface OutboxItem {
  readonly id: string
  readonly kind: 'receipt-photo' | 'confirmation' | 'message'
  readonly title: Text3
  readonly by: string
  readonly at: Stamp
  readonly bytes: number
  readonly device: 'office' | 'phone'
  readonly state: 'waiting' | 'sent'
  /** Lies in this device's photo store. */
  readonly local?: true
}

export interface DataSource {
  readonly id: string
  readonly kind: 'bank' | 'mail'
  readonly title: Text3
  readonly meta: Text3
  readonly at: Stamp
}

interface SignIn {
  readonly name: Text3
  readonly person: string
  readonly passkeySince: CivilDate
  readonly signedInAt: Stamp
}

export interface SignIns {
  readonly office: SignIn
  readonly phone: SignIn
}

/** What stands beside the world: the device, the network and what waits for it. */
export interface Stand {
  readonly mode: 'fixtures'
  readonly server: 'none' | 'reachable' | 'signedIn'
  readonly online: boolean
  readonly offlineSince?: Stamp
  readonly at: Stamp
  readonly outbox: readonly OutboxItem[]
  readonly sources: readonly DataSource[]
  readonly devices: SignIns
  readonly storage: { readonly persistent: boolean | null; readonly usedMb: number | null }
  /** Ids of the people who are present. */
  readonly present: readonly string[]
  readonly readHints: readonly string[]
  readonly origin?: string
  readonly account?: {
    readonly name: string
    readonly workspaces: readonly { readonly id: string; readonly name: string }[]
  }
}
