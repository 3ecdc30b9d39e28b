import { addDays, type CivilDate, type Stamp } from '../values/dates'

const connectionKinds = ['bank', 'adviser', 'mail', 'calendar', 'zarp', 'kolv', 'contacts'] as const
export type ConnectionKind = (typeof connectionKinds)[number]

export interface Connection {
  readonly id: string
  readonly kind: ConnectionKind
  readonly state: 'connected' | 'accepted' | 'running' | 'subscribed' | 'invitation' | 'off'
  readonly since?: CivilDate
  readonly lastAt?: Stamp
  /** How many people subscribed. */
  readonly people?: number
  readonly invitation?: { readonly from: string; readonly on: CivilDate; readonly offerId?: string }
}

/** Until when the bank may be read, once somebody agrees to it. */
export const consentEnd = (agreedOn: CivilDate): CivilDate => addDays(agreedOn, 90)
