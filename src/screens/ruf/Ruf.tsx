import { Coming } from '../coming'

export default function Ruf() {
  return <Coming shell="office" />
}
