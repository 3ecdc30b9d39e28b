// npm start: installs what is missing, builds the app and serves it.
import { bin, ensurePackages } from './packages.mjs'

ensurePackages()
bin('vite', ['build', '--logLevel', 'warn'])
bin('vite', ['preview', ...process.argv.slice(2)])
