import { Coming } from '../coming'

export default function Zahlungen() {
  return <Coming shell="office" />
}
