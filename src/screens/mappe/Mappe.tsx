import { Coming } from '../coming'

export default function Mappe() {
  return <Coming shell="office" />
}
