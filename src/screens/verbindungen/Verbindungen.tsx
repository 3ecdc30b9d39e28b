import { Coming } from '../coming'

export default function Verbindungen() {
  return <Coming />
}
