import { classNames, GridWrap, type Props } from '@kavold/ui'
import type { ReactNode } from 'react'

type DocTableProps = Props<{
  /** Names the table, in the language of the interface. */
  label: string
  /** Of its five columns. The last three hold figures; the two in the middle give way on narrow sheets. */
  heads: readonly [string, string, string, string, string]
  className?: string
  /** Its body, and its foot if it has one. */
  children: ReactNode
}>

const columnClasses = [undefined, undefined, 'num w', 'num w', 'num'] as const

/** What a sheet lists. */
export function DocTable({ label, heads, className, children }: DocTableProps) {
  return (
    <GridWrap>
      <table className={classNames('doc-pos', className)} aria-label={label}>
        <thead>
          <tr>
            {heads.map((head, at) => (
              <th key={head} className={columnClasses[at]}>
                {head}
              </th>
            ))}
          </tr>
        </thead>
        {children}
      </table>
    </GridWrap>
  )
}
