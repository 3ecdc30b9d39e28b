import { createHash } from 'node:crypto'
import { readFileSync } from 'node:fs'
import type { Plugin } from 'vite'

const kit = readFileSync(new URL('../../packages/ui/src/rilbo/style.css', import.meta.url), 'utf8')
const [order] = /@layer [\w, ]+;/.exec(kit) ?? []
if (!order) throw new Error('The kit names no order of its style layers')

/** What the content security policy has to allow. */
export const layerOrderHash = `sha256-${createHash('sha256').update(order).digest('base64')}`

/** Names the order of the style layers in the page itself: whichever sheet the bundler links first, the order stands. */
export const layerOrder = (): Plugin => ({
  name: 'layer-order',
  transformIndexHtml: () => [{ tag: 'style', children: order, injectTo: 'head-prepend' }],
})
