import { Coming } from '../coming'

export default function Vorgaenge() {
  return <Coming shell="office" />
}
