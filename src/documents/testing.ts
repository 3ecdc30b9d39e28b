import { createElement, type FunctionComponent } from 'react'
import { renderToStaticMarkup } from 'react-dom/server'

/** What a reader finds on a sheet: its texts, divided by bars where one element ends and the next begins. */
export const textOf = <P extends object>(component: FunctionComponent<P>, props: P): string =>
  renderToStaticMarkup(createElement(component, props))
    .replace(/<[^>]*>/g, '|')
    .replace(/&#x27;/g, '’')
    .replace(/[\u00a0\u202f]/g, ' ')
    .replace(/\s*\|[\s|]*/g, '|')
