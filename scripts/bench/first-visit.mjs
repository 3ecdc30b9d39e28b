// Opens the built app's start screen in a fresh browser and adds up what comes over the wire.
export async function firstVisit(browser, address) {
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
  await page.goto(`${address}/start?lang=en`, { waitUntil: 'commit' })
  await page.locator('h1').waitFor()
  shown = true
  await Promise.all(counted)
  console.log(
    `first visit to /start: ${Math.round(sizes.script / 1000)} kB of script, ${Math.round(sizes.stylesheet / 1000)} kB of style`,
  )
  await page.close()
}
