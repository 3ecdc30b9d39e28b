import { Coming } from '../coming'

export default function Start() {
  return <Coming />
}
