/*
 * Renders a labelled select with every category of the world, in the order of its map. It is
 * controlled: the caller owns `value` and has to store what `onChange` reports.
 */
import type { Ref } from 'react'
import { useTexts } from '../blocks/format'
import type { World } from '../data/records/world'
import { receiptsWords } from './receipts.i18n'

interface CategorySelectProps {
  readonly id: string
  readonly world: World
  readonly label?: string
  /** Stands in place of a category while none is chosen. */
  readonly none?: string
  /** Empty while none is chosen. */
  readonly value: string
  /**
   * Gets the id of the category, or an empty string when the person goes back to the first option.
   */
  readonly onChange: (category: string) => void
  readonly ref?: Ref<HTMLSelectElement>
}

/**
 * Leaving out `none` makes the select required, as its empty option then stands for a choice still
 * to be made. Passing `none` makes empty a valid answer.
 */
export function CategorySelect({ id, world, label, none, value, onChange, ref }: CategorySelectProps) {
  const { t, format } = useTexts(receiptsWords)
  return (
    <label htmlFor={id}>
      {label ?? t('category')}
      <select
        ref={ref}
        id={id}
        required={none === undefined}
        value={value}
        onChange={(event) => onChange(event.target.value)}
      >
        <option value="">{none ?? t('categoryNone')}</option>
        {[...world.categories.values()].map((category) => (
          <option key={category.id} value={category.id}>
            {format.text(category.name)}
          </option>
        ))}
      </select>
    </label>
  )
}
