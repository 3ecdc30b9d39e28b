// Opens the built app's start screen in a fresh browser and adds up what its list waits for. What lies beside the list
// is fetched once that stands.
export async function firstVisit(browser, address) {
  const page = await browser.newPage({ serviceWorkers: 'block' })
  await page.addInitScript(markWhenListStands)
  await page.goto(`${address}/start?lang=en`)
  await page.locator('.inspector h2').first().waitFor()
  const { js, css } = await page.evaluate(sizesUntilListStands)
  const [script, style] = [js, css].map((bytes) => Math.round(bytes / 1000))
  console.log(`first visit to /start: ${script + style} kB, ${script} of script and ${style} of style`)
  await page.close()
}

/** Runs in the page. */
function markWhenListStands() {
  new MutationObserver((_, observer) => {
    if (!document.querySelector('#start-heute')) return
    performance.mark('list')
    observer.disconnect()
  }).observe(document, { childList: true, subtree: true })
}

/** Runs in the page. */
function sizesUntilListStands() {
  const stood = performance.getEntriesByName('list')[0].startTime
  const sizes = { js: 0, css: 0 }
  for (const { name, startTime, encodedBodySize } of performance.getEntriesByType('resource')) {
    const kind = name.split('.').pop()
    if (kind in sizes && startTime <= stood) sizes[kind] += encodedBodySize
  }
  return sizes
}
