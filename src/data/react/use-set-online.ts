import { useCallback } from 'react'
import { useRepositoryAccess } from './context'

/** Tells the repository whether there is a network, and has the stand read again once it knows. */
export function useSetOnline() {
  const { repository, stand } = useRepositoryAccess()
  return useCallback(
    async (online: boolean) => {
      await repository.setOnline(online)
      stand.read()
    },
    [repository, stand],
  )
}
