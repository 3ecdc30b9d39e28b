import { Coming } from '../coming'

export default function Rechnungsseite() {
  return <Coming shell="public" />
}
