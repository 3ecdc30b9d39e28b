// Keeps the app on the device, so that it opens without a network. The build fills in the version and the files.
const cacheName = 'parvi-__VERSION__'
const files = ['__FILES__']
const page = '/'
const servedMark = '/served'

// The browser may still hold the last version's page, which asks for files that are gone: each is checked anew.
self.addEventListener('install', (event) => {
  const requests = files.map((file) => new Request(file, { cache: 'no-cache' }))
  event.waitUntil(caches.open(cacheName).then((cache) => cache.addAll(requests)))
})

// A new version waits until the person asks for it, in one tab for all of them.
self.addEventListener('message', (event) => {
  if (event.data?.type === 'SKIP_WAITING') self.skipWaiting()
})

self.addEventListener('activate', (event) => {
  event.waitUntil(Promise.all([keepLastVersion(), self.clients.claim()]))
})

// Other open tabs still run the version that served until now, and ask for its files as they go on. Older ones are gone,
// and one that only waited has left no tabs behind. What came after this version may be on its way.
async function keepLastVersion() {
  const names = await caches.keys()
  const served = await Promise.all(names.map(async (name) => (await caches.open(name)).delete(servedMark)))
  const last = names[served.indexOf(true)]
  const before = names.slice(0, names.indexOf(cacheName))
  // The first releases didn't say that they served: theirs stay once.
  if (last) await Promise.all(before.filter((name) => name !== last).map((name) => caches.delete(name)))
  const cache = await caches.open(cacheName)
  await cache.put(servedMark, new Response())
}

self.addEventListener('fetch', (event) => {
  const { request } = event
  const url = new URL(request.url)
  if (request.method !== 'GET' || url.origin !== location.origin || url.pathname.startsWith('/v1/')) return
  // Every address is the page's, but for those of files that a person may open, as the licences are.
  const isScreen = request.mode === 'navigate' && !files.includes(url.pathname)
  event.respondWith(answer(request, isScreen ? page : url.pathname))
})

async function answer(request, wanted) {
  const cache = await caches.open(cacheName)
  return (await cache.match(wanted)) ?? (await caches.match(wanted)) ?? fetch(request)
}
