import { Coming } from '../coming'

export default function Gespraeche() {
  return <Coming shell="office" />
}
