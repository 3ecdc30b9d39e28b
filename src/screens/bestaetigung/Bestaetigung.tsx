import { Coming } from '../coming'

export default function Bestaetigung() {
  return <Coming shell="public" />
}
