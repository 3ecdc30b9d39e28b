// Serves the built app as a static host should: compressed, and the page for every path.
import { createReadStream, existsSync } from 'node:fs'
import { createServer } from 'node:http'
import { extname } from 'node:path'
import { createGzip } from 'node:zlib'
import { root } from './packages.mjs'

const types = { '.js': 'text/javascript', '.css': 'text/css', '.html': 'text/html', '.svg': 'image/svg+xml' }

/** Runs the work with the host's address, and closes the host after it. */
export async function withHost(work, dist = `${root}dist`) {
  const host = createServer(({ url }, response) => {
    const wanted = `${dist}${new URL(url ?? '/', 'http://host').pathname}`
    const file = extname(wanted) && existsSync(wanted) ? wanted : `${dist}/index.html`
    response.writeHead(200, {
      'content-type': types[extname(file)] ?? 'application/octet-stream',
      'content-encoding': 'gzip',
    })
    createReadStream(file)
      .pipe(createGzip({ level: 9 }))
      .pipe(response)
  })
  await new Promise((resolve) => host.listen(0, resolve))
  try {
    await work(`http://localhost:${host.address().port}`)
  } finally {
    host.close()
    host.closeAllConnections()
  }
}
