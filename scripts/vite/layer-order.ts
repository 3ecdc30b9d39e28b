import { createHash } from 'node:crypto'
import { readFileSync } from 'node:fs'
import type { Plugin } from 'vite'

const kit = readFileSync(new URL('../../packages/ui/src/rilbo/style.css', import.meta.url), 'utf8')
const [order] = /@layer [\w, ]+;/.exec(kit) ?? []
if (!order) throw new Error('The kit names no order of its style layers')

/** What the content security policy has to allow. */
export const layerOrderHash = `sha256-${createHash('sha256').update(order).digest('base64')}`

const sheet = /<link rel="stylesheet"[^>]*>/g

/**
 * Lets the kit's styles come first, also where the bundler links its sheet last: names the order of the layers in the
 * page itself, and puts the sheet of the entry before those that the entry needs.
 */
export const layerOrder = (): Plugin => ({
  name: 'layer-order',
  transformIndexHtml: {
    order: 'post',
    handler: (html) => {
      const sheets = html.match(sheet) ?? []
      const ownFirst = [...sheets.slice(-1), ...sheets.slice(0, -1)]
      return {
        html: html.replace(sheet, () => ownFirst.shift() ?? ''),
        tags: [{ tag: 'style', children: order, injectTo: 'head-prepend' }],
      }
    },
  },
})
