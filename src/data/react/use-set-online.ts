import { useQueryClient } from '@tanstack/react-query'
import { useCallback } from 'react'
import { useRepository } from './context'
import { standQuery } from './queries'

/** Tells the repository whether there is a network, and has the stand read again once it knows. */
export function useSetOnline() {
  const repository = useRepository()
  const client = useQueryClient()
  return useCallback(
    async (online: boolean) => {
      await repository.setOnline(online)
      void client.invalidateQueries({ queryKey: standQuery(repository).queryKey })
    },
    [repository, client],
  )
}
