import { Coming } from '../coming'

export default function AngebotMobil() {
  return <Coming shell="field" />
}
