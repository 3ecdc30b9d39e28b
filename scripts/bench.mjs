// npm run bench: what a first visit transfers, how long a press takes until it shows, and how long a command takes
// until the start screen could show it.
import { rmSync } from 'node:fs'
import { ensureChromium } from './chromium.mjs'
import { bin, ensurePackages, root } from './packages.mjs'

ensurePackages()
bin('vite', ['build', '--logLevel', 'warn'])
const { chromium } = await import('@playwright/test')
const { withHost } = await import('./host.mjs')
const { firstVisit } = await import('./bench/first-visit.mjs')
const { buildGrown } = await import('./bench/grown-build.mjs')
const { presses } = await import('./bench/presses.mjs')

const browser = await chromium.launch({ executablePath: ensureChromium() })
await withHost(async (address) => {
  await firstVisit(browser, address)
  await presses(browser, address, 'the sample firm')
})
const grown = await buildGrown()
await withHost((address) => presses(browser, address, 'a firm of five years'), grown)
rmSync(grown, { recursive: true })
await browser.close()

const { runnerImport } = await import('vite')
const { module } = await runnerImport(`${root}scripts/bench/commands.ts`)
module.benchCommands()
