import { createContext, useContext } from 'react'
import type { Repository } from '../repository/repository'

export const RepositoryContext = createContext<Repository | null>(null)

export function useRepository(): Repository {
  const repository = useContext(RepositoryContext)
  if (!repository) throw new Error('useRepository needs a RepositoryProvider')
  return repository
}

export const usePerson = (): string => useRepository().person
