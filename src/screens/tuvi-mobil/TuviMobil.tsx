import { Coming } from '../coming'

export default function TuviMobil() {
  return <Coming shell="field" />
}
