import { Coming } from '../coming'

export default function Offline() {
  return <Coming shell="field" />
}
