/*
 * Hands a repository and its stand source down the React tree as one pair, read through hooks.
 */
import { createContext, useContext } from 'react'
import type { Repository } from '../repository/repository'
import type { StandSource } from './stand-source'

interface RepositoryAccess {
  readonly repository: Repository
  readonly stand: StandSource
}

/**
 * Null stands for a tree without a provider, which useRepositoryAccess turns into an error.
 */
export const RepositoryContext = createContext<RepositoryAccess | null>(null)

export function useRepositoryAccess(): RepositoryAccess {
  const access = useContext(RepositoryContext)
  if (!access) throw new Error('useRepository needs a RepositoryProvider')
  return access
}

export const useRepository = (): Repository => useRepositoryAccess().repository

export const usePerson = (): string => useRepository().person
