import { createHash } from 'node:crypto'
import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import type { Plugin } from 'vite'

/** Writes the service worker with the list of what the build made. */
export const serviceWorker = (): Plugin => {
  let publicFolder = ''
  return {
    name: 'service-worker',
    apply: 'build',
    configResolved: (config) => {
      publicFolder = config.publicDir
    },
    generateBundle: {
      order: 'post',
      handler(_options, bundle) {
        const fixed = readdirSync(publicFolder, { recursive: true, withFileTypes: true })
          .filter((entry) => entry.isFile())
          .map((entry) => join(entry.parentPath, entry.name))
        const built = Object.keys(bundle).filter((file) => file !== 'index.html')
        // The page is asked for by its path alone, which every host answers without a detour.
        const files = ['', ...built, ...fixed.map((file) => file.slice(publicFolder.length + 1))]
        // Most built files carry their content's hash in their names; the others and the fixed ones have to be read.
        const version = createHash('sha256').update(files.join('\n'))
        for (const part of Object.values(bundle)) {
          if (part.type === 'asset' && !part.fileName.startsWith('assets/')) version.update(part.source)
        }
        for (const file of fixed) version.update(readFileSync(file))
        const template = readFileSync(new URL('./service-worker.js', import.meta.url), 'utf8')
        this.emitFile({
          type: 'asset',
          fileName: 'sw.js',
          source: template
            .replace('__VERSION__', version.digest('hex').slice(0, 12))
            .replace("['__FILES__']", JSON.stringify(files.map((file) => `/${file}`))),
        })
      },
    },
  }
}
