// Builds the app around a firm of five years, to open its lists in a browser.
import { mkdtempSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { build } from 'vite'
import { root } from '../packages.mjs'

const sample = `${root}src/data/sample/world.ts`

const grownSample = {
  name: 'grown-sample',
  enforce: 'pre',
  load: (id) =>
    id === sample
      ? `import { firmOfFiveYears } from '${root}scripts/bench/grown-world.ts'
         import { sampleWorld as small } from '${sample}?small'
         export const sampleWorld = () => firmOfFiveYears(small())`
      : undefined,
}

/** Gives the folder that holds the built files. */
export async function buildGrown() {
  const outDir = mkdtempSync(`${tmpdir()}/grown-`)
  await build({ root, logLevel: 'warn', plugins: [grownSample], build: { outDir, emptyOutDir: true } })
  return outDir
}
