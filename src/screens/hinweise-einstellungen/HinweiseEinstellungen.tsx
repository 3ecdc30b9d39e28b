import { Coming } from '../coming'

export default function HinweiseEinstellungen() {
  return <Coming />
}
