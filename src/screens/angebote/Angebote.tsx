import { Coming } from '../coming'

export default function Angebote() {
  return <Coming shell="office" />
}
