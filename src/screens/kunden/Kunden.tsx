import { Coming } from '../coming'

export default function Kunden() {
  return <Coming />
}
