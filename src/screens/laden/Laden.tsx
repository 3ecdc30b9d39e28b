import { Coming } from '../coming'

export default function Laden() {
  return <Coming shell="office" />
}
