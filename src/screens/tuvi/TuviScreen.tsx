import { Coming } from '../coming'

export default function TuviScreen() {
  return <Coming />
}
