// npm run dev: installs what is missing and serves the sources while they are being written.
import { bin, ensurePackages } from './packages.mjs'

ensurePackages()
bin('vite', process.argv.slice(2))
