import { Coming } from '../coming'

export default function Profil() {
  return <Coming shell="settings" />
}
