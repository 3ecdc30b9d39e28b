import { Coming } from '../coming'

export default function Abo() {
  return <Coming />
}
