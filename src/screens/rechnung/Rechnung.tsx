import { Coming } from '../coming'

export default function Rechnung() {
  return <Coming shell="office" />
}
