import { Coming } from '../coming'

export default function Runde() {
  return <Coming shell="focus" />
}
