import { type QueryClient, QueryClientProvider, useQueryClient } from '@tanstack/react-query'
import { type ReactNode, useEffect, useState } from 'react'
import { createApiClient } from '../repository/api-client'
import { browserStorage } from '../repository/device-storage'
import { indexedPhotoStore } from '../repository/photo-store'
import { ProbingRepository } from '../repository/probing-repository'
import type { Repository } from '../repository/repository'
import { RepositoryContext } from './context'
import { createQueryClient, standQuery, worldQuery } from './queries'

export const defaultRepository = (): Repository =>
  new ProbingRepository(createApiClient({ origin: '' }), { device: indexedPhotoStore(), storage: browserStorage() })

export function RepositoryProvider({
  repository,
  queryClient,
  children,
}: {
  readonly repository?: Repository | undefined
  readonly queryClient?: QueryClient
  readonly children: ReactNode
}) {
  const [ownRepository] = useState(() => repository ?? defaultRepository())
  const [ownClient] = useState(() => queryClient ?? createQueryClient())
  return (
    <QueryClientProvider client={ownClient}>
      <RepositoryContext value={ownRepository}>
        <StoreBridge repository={ownRepository} />
        {children}
      </RepositoryContext>
    </QueryClientProvider>
  )
}

/** Keeps the query cache in step with the store and the network. */
function StoreBridge({ repository }: { readonly repository: Repository }) {
  const client = useQueryClient()
  useEffect(() => {
    const readStand = () => void client.invalidateQueries({ queryKey: standQuery(repository).queryKey })
    // At once, so that a screen opened right after a command finds the record that it made.
    const readAll = () => {
      client.setQueryData(worldQuery(repository).queryKey, repository.store.get())
      readStand()
    }
    const followNetwork = () => void repository.setOnline(navigator.onLine).then(readStand)

    const unsubscribe = repository.subscribe(readAll)
    window.addEventListener('online', followNetwork)
    window.addEventListener('offline', followNetwork)
    if (!navigator.onLine) followNetwork()
    return () => {
      unsubscribe()
      window.removeEventListener('online', followNetwork)
      window.removeEventListener('offline', followNetwork)
    }
  }, [client, repository])
  return null
}
