import type { World } from '../data/records/world'
import type { ProfileTranslator } from './profile-body'

/** The lines at the foot of the firm's public page. */
export function profileFoot({ workspace, people }: World, t: ProfileTranslator): readonly string[] {
  const { name: firm, ownerId, firm: address } = workspace
  const { street, city } = address
  return [t('foot', { firm, owner: people.get(ownerId)?.name, street, city }), t('footLegal')]
}
