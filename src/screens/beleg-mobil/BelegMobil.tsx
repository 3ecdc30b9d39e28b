import { Coming } from '../coming'

export default function BelegMobil() {
  return <Coming shell="field" />
}
