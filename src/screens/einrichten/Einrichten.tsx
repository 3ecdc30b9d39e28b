import { Coming } from '../coming'

export default function Einrichten() {
  return <Coming />
}
