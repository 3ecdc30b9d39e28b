import { QueryClient, queryOptions } from '@tanstack/react-query'
import type { Repository } from '../repository/repository'

/** The repository answers from memory: nothing grows old by itself, and nothing waits for a network. */
export const createQueryClient = () =>
  new QueryClient({
    defaultOptions: {
      queries: {
        staleTime: Number.POSITIVE_INFINITY,
        retry: false,
        refetchOnWindowFocus: false,
        networkMode: 'always',
      },
    },
  })

/** A World shares its untouched records already; comparing it member by member would only cost. */
export const worldQuery = (repository: Repository) =>
  queryOptions({
    queryKey: ['world'],
    queryFn: () => repository.snapshot(),
    // It is there at once, so that the first screen shows without a placeholder before it.
    initialData: () => repository.store.get(),
    structuralSharing: false,
    gcTime: Number.POSITIVE_INFINITY,
  })

export const standQuery = (repository: Repository) =>
  queryOptions({ queryKey: ['stand'], queryFn: () => repository.stand(), staleTime: 5000 })
