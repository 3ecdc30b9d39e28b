import { type QueryClient, QueryClientProvider, useQueryClient } from '@tanstack/react-query'
import { type ReactNode, useEffect, useState } from 'react'
import { createApiClient } from '../repository/api-client'
import { browserStorage } from '../repository/device-storage'
import { indexedPhotoStore } from '../repository/photo-store'
import { ProbingRepository } from '../repository/probing-repository'
import type { Repository } from '../repository/repository'
import { RepositoryContext } from './context'
import { createQueryClient, standQuery, worldQuery } from './queries'
import { useSetOnline } from './use-set-online'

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
  const setOnline = useSetOnline()

  useEffect(
    () =>
      repository.subscribe(() => {
        // At once, so that a screen opened right after a command finds the record that it made.
        client.setQueryData(worldQuery(repository).queryKey, repository.store.get())
        void client.invalidateQueries({ queryKey: standQuery(repository).queryKey })
      }),
    [client, repository],
  )

  useEffect(() => {
    const followNetwork = () => void setOnline(navigator.onLine)
    window.addEventListener('online', followNetwork)
    window.addEventListener('offline', followNetwork)
    if (!navigator.onLine) followNetwork()
    return () => {
      window.removeEventListener('online', followNetwork)
      window.removeEventListener('offline', followNetwork)
    }
  }, [setOnline])
  return null
}
