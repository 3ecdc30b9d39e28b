import type { Device } from '../../records/people'
import type { World } from '../../records/world'

/** The device that the person is taken to sit at: their first computer. */
export const deviceAtHand = ({ devices }: World, personId: string): Device | undefined =>
  [...devices.values()].find(({ kind, person }) => kind === 'computer' && person === personId)
