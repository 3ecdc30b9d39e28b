import { Coming } from '../coming'

export default function HeuteMobil() {
  return <Coming />
}
