import { Coming } from '../coming'

export default function Auswertung() {
  return <Coming shell="office" />
}
