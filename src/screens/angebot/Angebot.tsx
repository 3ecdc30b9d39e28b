import { Coming } from '../coming'

export default function Angebot() {
  return <Coming shell="office" />
}
