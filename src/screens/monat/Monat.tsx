import { Coming } from '../coming'

export default function Monat() {
  return <Coming shell="office" />
}
