import type { ReactNode } from 'react'
import { fillFigures } from '../blocks/figures'
import type { Paper } from '../data/records/papers'
import { ownerOf } from '../data/records/people'
import type { World } from '../data/records/world'
import type { DocHandle } from '../documents/sheet/use-doc'

type LetterFields = Readonly<Record<string, string>>

/** What an application takes from the office and from the folder. */
export function letterFields(world: World, { validUntil }: Paper, { format }: DocHandle): LetterFields {
  const { workspace } = world
  return {
    firm: workspace.name,
    taxNumber: workspace.firm.taxNumber,
    validUntil: validUntil === null ? '' : format.date(validUntil, 'numeric'),
    name: ownerOf(world)?.name ?? '',
  }
}

/** The letter with its fields locked. One that nothing fills stays as an empty lock, so that it is missed in time. */
export function renderLetter(template: string, fields: LetterFields): ReactNode[] {
  const names = [...template.matchAll(/\{(\w+)\}/g)].map(([, name = '']) => name)
  return fillFigures(template, Object.fromEntries(names.map((name) => [name, fields[name] ?? ''])))
}
