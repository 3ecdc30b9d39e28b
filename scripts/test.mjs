// npm test: installs what is missing, then checks types, style and logic, and drives the built app in a browser.
import { ensureChromium } from './chromium.mjs'
import { bin, ensurePackages } from './packages.mjs'

ensurePackages()
const chromium = ensureChromium()
bin('typescript', ['--project', '.'])
bin('@biomejs/biome', ['ci', '--colors=off', '--error-on-warnings', '.'])
bin('vitest', ['run'])
bin('vite', ['build', '--logLevel', 'warn'])
bin('@playwright/test', ['test'], { CHROMIUM: chromium })
