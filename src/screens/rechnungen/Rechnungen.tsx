import { Coming } from '../coming'

export default function Rechnungen() {
  return <Coming shell="office" />
}
