/*
 * Pairs one repository with one stand source and shares both with everything rendered below. A
 * bridge component without output ties the pair to the outside: repository changes and network
 * events lead to a new reading of the stand. Coming back to the page has the repository read the
 * device anew.
 */
import { type ReactNode, useEffect, useState } from 'react'
import { createApiClient } from '../repository/api-client'
import { browserStorage } from '../repository/device-storage'
import { indexedPhotoStore } from '../repository/photo-store'
import { ProbingRepository } from '../repository/probing-repository'
import type { Repository } from '../repository/repository'
import { RepositoryContext, useRepositoryAccess } from './context'
import { createStandSource } from './stand-source'
import { useSetOnline } from './use-set-online'

export const defaultRepository = (): Repository =>
  new ProbingRepository(createApiClient({ origin: '' }), { device: indexedPhotoStore(), storage: browserStorage() })

interface RepositoryProviderProps {
  readonly repository?: Repository | undefined
  readonly children: ReactNode
}

export function RepositoryProvider({ repository: given, children }: RepositoryProviderProps) {
  // The pair is made on the first render and kept, so effects that depend on it don't run again. A
  // repository prop that changes later has no effect.
  const [access] = useState(() => {
    const repository = given ?? defaultRepository()
    return { repository, stand: createStandSource(repository) }
  })
  // The bridge sits inside the context because it takes the pair from there.
  return (
    <RepositoryContext value={access}>
      <StandBridge />
      {children}
    </RepositoryContext>
  )
}

/** Has the stand read again whenever the workspace or the network changes. */
function StandBridge() {
  const { repository, stand } = useRepositoryAccess()
  const setOnline = useSetOnline()

  useEffect(() => repository.subscribe(stand.read), [repository, stand])

  useEffect(() => {
    const followNetwork = () => void setOnline(navigator.onLine)
    window.addEventListener('online', followNetwork)
    window.addEventListener('offline', followNetwork)
    // A network that was already gone at mount fires no event, so it is told here.
    if (!navigator.onLine) followNetwork()
    const comeToFront = () => {
      if (document.visibilityState === 'visible') repository.readDeviceAnew()
    }
    document.addEventListener('visibilitychange', comeToFront)
    return () => {
      document.removeEventListener('visibilitychange', comeToFront)
      window.removeEventListener('online', followNetwork)
      window.removeEventListener('offline', followNetwork)
    }
  }, [repository, setOnline])
  return null
}
