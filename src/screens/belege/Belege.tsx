import { Coming } from '../coming'

export default function Belege() {
  return <Coming shell="office" />
}
