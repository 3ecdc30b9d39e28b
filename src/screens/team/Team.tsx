import { Coming } from '../coming'

export default function Team() {
  return <Coming />
}
