import { Coming } from '../coming'

export default function Konflikt() {
  return <Coming shell="office" />
}
