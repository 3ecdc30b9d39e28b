import type { Plugin } from 'vite'
import { layerOrderHash } from './layer-order.ts'

const policy = [
  "default-src 'none'",
  "script-src 'self'",
  `style-src 'self' '${layerOrderHash}'`,
  "font-src 'self'",
  "img-src 'self' data:",
  "connect-src 'self'",
  "manifest-src 'self'",
  "worker-src 'self'",
  "base-uri 'none'",
  "form-action 'none'",
].join('; ')

/** A page can't forbid by itself that others frame it: whoever serves the app sends this along. */
export const policyHeaders = { 'Content-Security-Policy': `${policy}; frame-ancestors 'none'` }

/** Puts the content security policy into the built page. The development server needs inline scripts. */
export const contentPolicy = (): Plugin => ({
  name: 'content-policy',
  apply: 'build',
  transformIndexHtml: () => [
    { tag: 'meta', attrs: { 'http-equiv': 'Content-Security-Policy', content: policy }, injectTo: 'head-prepend' },
  ],
})
