import { Coming } from '../coming'

export default function Pruefhilfe() {
  return <Coming />
}
