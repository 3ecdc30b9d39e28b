export { usePerson, useRepository } from './context'
export { defaultRepository, RepositoryProvider } from './provider'
export { type RunOptions, useRun } from './use-run'
export { useRights, useStand, useWorld } from './world'
