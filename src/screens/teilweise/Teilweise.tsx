import { Coming } from '../coming'

export default function Teilweise() {
  return <Coming shell="office" />
}
