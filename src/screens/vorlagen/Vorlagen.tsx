import { Coming } from '../coming'

export default function Vorlagen() {
  return <Coming />
}
