import { ownerOf } from '../data/records/people'
import type { World } from '../data/records/world'
import type { ProfileTranslator } from './profile-body'

/** The lines at the foot of the firm's public page. */
export function profileFoot(world: World, t: ProfileTranslator): readonly string[] {
  const { name: firm, firm: address } = world.workspace
  const { street, city } = address
  return [t('foot', { firm, owner: ownerOf(world)?.name, street, city }), t('footLegal')]
}
