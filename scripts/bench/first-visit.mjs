// Opens the built app's start screen in a fresh browser and adds up what comes over the wire.
import { createReadStream, existsSync } from 'node:fs'
import { createServer } from 'node:http'
import { extname } from 'node:path'
import { createGzip } from 'node:zlib'
import { chromium } from '@playwright/test'
import { ensureChromium } from '../chromium.mjs'
import { root } from '../packages.mjs'

const types = { '.js': 'text/javascript', '.css': 'text/css', '.html': 'text/html', '.svg': 'image/svg+xml' }

/** A static host as it should be: compressed, and the page for every path. */
const host = createServer(({ url }, response) => {
  const wanted = `${root}dist${new URL(url ?? '/', 'http://host').pathname}`
  const file = extname(wanted) && existsSync(wanted) ? wanted : `${root}dist/index.html`
  response.writeHead(200, {
    'content-type': types[extname(file)] ?? 'application/octet-stream',
    'content-encoding': 'gzip',
  })
  createReadStream(file)
    .pipe(createGzip({ level: 9 }))
    .pipe(response)
})

export async function firstVisit() {
  await new Promise((resolve) => host.listen(0, resolve))
  const browser = await chromium.launch({ executablePath: ensureChromium() })
  const page = await browser.newPage({ serviceWorkers: 'block' })
  const sizes = { script: 0, stylesheet: 0 }
  // Overlays are fetched when the browser is idle, after the screen stands.
  let shown = false
  const counted = []
  page.on('requestfinished', (request) => {
    if (shown || !(request.resourceType() in sizes)) return
    counted.push(
      request.sizes().then(({ responseBodySize }) => {
        sizes[request.resourceType()] += responseBodySize
      }),
    )
  })
  await page.goto(`http://localhost:${host.address().port}/start?lang=en`, { waitUntil: 'commit' })
  await page.locator('h1').waitFor()
  shown = true
  await Promise.all(counted)
  console.log(
    `first visit to /start: ${Math.round(sizes.script / 1000)} kB of script, ${Math.round(sizes.stylesheet / 1000)} kB of style`,
  )
  await browser.close()
  host.close()
}
