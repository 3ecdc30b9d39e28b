import { Coming } from '../coming'

export default function Profilseite() {
  return <Coming shell="public" />
}
