import { Coming } from '../coming'

export default function Leistungen() {
  return <Coming />
}
