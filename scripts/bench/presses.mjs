// Presses what people press most, with the processor slowed 4 times, and prints how long each takes until it shows.
const aimMs = 100
const rounds = 3

const row = (n) => ({
  press: `tr:nth-child(${n} of :has(.rowbtn)) .rowbtn`,
  shows: `tr:nth-child(${n} of :has(.rowbtn)) .rowbtn[aria-current="true"]`,
})
const waiting = (n) => ({
  press: `#start-heute .np:nth-of-type(${n})`,
  shows: `#start-heute .np:nth-of-type(${n})[aria-current="true"]`,
})
const screen = (id) => ({
  press: `.rail a[href^="/${id}?"]`,
  shows: `.desk:has(.rail a[href^="/${id}?"][aria-current]) h1:focus`,
})

const conversation = (n) => ({
  press: `.talk-list .np:nth-of-type(${n})`,
  shows: `.talk-list .np:nth-of-type(${n})[aria-current="true"]`,
})
const palette = { key: 'Control+k', shows: '#ov-cmd input:focus' }
const letter = (key) => ({ key, shows: '#ov-cmd input:not(:placeholder-shown)' })
const closed = { key: 'Escape', shows: 'body:not(:has(.overlay))' }
const unmeasured = (step) => ({ ...step, isMeasured: false })
/** From a small screen, so that the time is that of the list. */
const list = (id) => ({ name: `open /${id}`, from: '/mappe', steps: [screen(id), unmeasured(screen('mappe'))] })

/** The steps of a road lead back to its beginning, so that it can be walked again. */
const roads = [
  ...['angebote', 'rechnungen', 'zahlungen', 'belege', 'kunden'].map(list),
  { name: 'choose what waits on Start', from: '/start', steps: [waiting(2), waiting(6), waiting(9)] },
  { name: 'choose an offer', from: '/angebote', steps: [row(2), row(3), row(4)] },
  { name: 'choose an invoice', from: '/rechnungen', steps: [row(2), row(3), row(5)] },
  { name: 'choose a bank line', from: '/zahlungen', steps: [row(2), row(7), row(9)] },
  { name: 'choose a conversation', from: '/gespraeche', steps: [conversation(2), conversation(1)] },
  {
    name: 'review and close a payment',
    from: '/zahlungen',
    steps: [{ press: '.main-head .btn.primary', shows: '#ov-match h2' }, closed],
  },
  { name: 'open and close the assistant', from: '/angebote', steps: [{ key: 'w', shows: '#ov-tuvi h2' }, closed] },
  { name: 'open and close the palette', from: '/angebote', steps: [palette, closed] },
  {
    name: 'type in the palette',
    from: '/angebote',
    steps: [unmeasured(palette), letter('r'), letter('e'), letter('n'), unmeasured(closed)],
  },
]

/** `firm` says whose workspace the app holds. */
export async function presses(browser, address, firm) {
  const page = await browser.newPage({ serviceWorkers: 'block', viewport: { width: 1440, height: 900 } })
  const devtools = await page.context().newCDPSession(page)
  const slow = (rate) => devtools.send('Emulation.setCPUThrottlingRate', { rate })
  await page.addInitScript(watchPresses)
  console.log(`\n${firm}: press until it shows, processor slowed 4 times (aim: ${aimMs} ms)`)
  for (const { name, from, steps } of roads) {
    await page.goto(`${address}${from}?lang=en`)
    await page.locator('h1').waitFor()
    await page.waitForLoadState('networkidle')
    await settled(page)
    const times = []
    for (let round = 0; round <= rounds; round++) {
      for (const step of steps) {
        const { press, isMeasured = true } = step
        if (press) await page.locator(press).first().hover()
        await settled(page)
        // The first round fetches what the later ones have.
        const counts = round > 0 && isMeasured
        // Only here, since all the rest would take four times as long too.
        if (counts) await slow(4)
        const time = await timeOf(page, step)
        if (counts) times.push(time)
        await slow(1)
      }
    }
    times.sort((a, b) => a - b)
    const median = times[times.length >> 1]
    console.log(`${name.padEnd(30)}${String(median).padStart(5)} ms, at most ${times.at(-1)} ms`)
  }
  await page.close()
}

/** Whatever follows a press is over, so that it doesn't count for the next one. */
const settled = (page) =>
  page.evaluate(() => new Promise((resolve) => setTimeout(() => requestIdleCallback(resolve), 150)))

/** The mouse stands on what is pressed. */
async function timeOf(page, { key, shows }) {
  await page.evaluate((selector) => window.bench.watch(selector), shows)
  if (key) {
    await page.keyboard.press(key)
  } else {
    await page.mouse.down()
    await page.mouse.up()
  }
  await page.evaluate(() => window.bench.shown)
  await settled(page)
  return page.evaluate(() => window.bench.time())
}

/** Runs in the page: Event Timing tells when the press was painted, and a look after each frame when its outcome was. */
function watchPresses() {
  let painted = 0
  let pressedAt = 0
  let shownAfter = 0
  new PerformanceObserver((list) => {
    for (const { interactionId, duration } of list.getEntries())
      if (interactionId) painted = Math.max(painted, duration)
  }).observe({ type: 'event', durationThreshold: 16 })
  for (const type of ['click', 'keydown'])
    addEventListener(
      type,
      ({ timeStamp }) => {
        pressedAt = timeStamp
      },
      { capture: true },
    )
  const afterFrame = () =>
    new Promise((resolve) => {
      const { port1, port2 } = new MessageChannel()
      port1.onmessage = resolve
      requestAnimationFrame(() => port2.postMessage(null))
    })
  const untilShown = async (selector) => {
    while (!pressedAt || !document.querySelector(selector)) await afterFrame()
    shownAfter = performance.now() - pressedAt
  }
  window.bench = {
    watch(selector) {
      painted = 0
      pressedAt = 0
      window.bench.shown = untilShown(selector)
    },
    time: () => Math.round(Math.max(painted, shownAfter)),
  }
}
