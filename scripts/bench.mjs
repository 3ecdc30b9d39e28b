// npm run bench: what a first visit transfers, and how long a command takes until the start screen could show it.
import { bin, ensurePackages, root } from './packages.mjs'

ensurePackages()
bin('vite', ['build', '--logLevel', 'warn'])
const { firstVisit } = await import('./bench/first-visit.mjs')
await firstVisit()

const { runnerImport } = await import('vite')
const { module } = await runnerImport(`${root}scripts/bench/commands.ts`)
module.benchCommands()
