import { LockedFigure, type Value } from '@kavold/ui'
import { Fragment, type ReactNode } from 'react'

type Values = Readonly<Record<string, Value>>

/** A template with its figures set as locked ones. A figure that ends with a full stop swallows the one after it. */
export function fillFigures(template: string, figures: Values, plain: Values = {}): ReactNode[] {
  let stopped = false
  return template.split(/\{(\w+)\}/).map((part, at) => {
    let shown: ReactNode
    if (at % 2 === 0) {
      shown = stopped && part.startsWith('.') ? part.slice(1) : part
      stopped = false
    } else if (part in figures) {
      const value = String(figures[part] ?? '')
      stopped = value.endsWith('.')
      shown = <LockedFigure>{value}</LockedFigure>
    } else {
      shown = String(plain[part] ?? '')
    }
    return <Fragment key={at}>{shown}</Fragment>
  })
}
