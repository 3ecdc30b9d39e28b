import { Coming } from '../coming'

export default function Fehler() {
  return <Coming shell="office" />
}
