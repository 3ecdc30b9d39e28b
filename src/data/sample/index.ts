export { sampleLine } from './lines'
export {
  newPhotoId,
  outboxItemOf,
  sampleOutbox,
  samplePresent,
  sampleReadHints,
  sampleSignIns,
  sampleSources,
} from './stand'
export { sampleWorld } from './world'
