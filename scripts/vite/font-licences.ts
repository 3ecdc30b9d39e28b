/*
 * Once the bundle stands, finds the packages its fonts came from and appends their licence texts
 * to the collected file, which must already be an asset there.
 */
import { readFileSync } from 'node:fs'
import { resolve } from 'node:path'
import type { Plugin } from 'vite'

/** Adds the fonts' licences to the file in which the build collects those of the packages. */
export const fontLicences = (file: string): Plugin => ({
  name: 'font-licences',
  apply: 'build',
  generateBundle: {
    order: 'post',
    handler(_options, bundle) {
      const licences = bundle[file]
      if (licences?.type !== 'asset') throw new Error(`The build made no ${file}`)
      const fonts = Object.values(bundle)
        .flatMap((part) => (part.type === 'asset' ? part.originalFileNames : []))
        .filter((name) => name.endsWith('.woff2'))
      // Two steps up from `node_modules/x/files/a.woff2` lies `node_modules/x`; the set keeps a
      // package with several fonts from being listed twice.
      const packages = new Set(fonts.map((font) => resolve(this.environment.config.root, font, '../..')))
      for (const folder of packages) {
        const { name, version, license } = JSON.parse(readFileSync(`${folder}/package.json`, 'utf8'))
        const text = readFileSync(`${folder}/LICENSE`, 'utf8').trim()
        licences.source += `\n## ${name} - ${version} (${license})\n\n${text}\n`
      }
    },
  },
})
