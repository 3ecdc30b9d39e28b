// Keeps the app on the device, so that it opens without a network. The build fills in the version and the files.
const cacheName = 'parvi-__VERSION__'
const files = ['__FILES__']
const page = '/'

// The browser may still hold the last version's page, which asks for files that are gone: each is checked anew.
self.addEventListener('install', (event) => {
  const requests = files.map((file) => new Request(file, { cache: 'no-cache' }))
  event.waitUntil(caches.open(cacheName).then((cache) => cache.addAll(requests)))
})

// A new version waits until the person asks for it: open tabs keep the files that they were built with.
self.addEventListener('message', (event) => {
  if (event.data?.type === 'SKIP_WAITING') self.skipWaiting()
})

self.addEventListener('activate', (event) => {
  event.waitUntil(
    caches
      .keys()
      .then((names) => Promise.all(names.filter((name) => name !== cacheName).map((name) => caches.delete(name)))),
  )
})

self.addEventListener('fetch', (event) => {
  const { request } = event
  const url = new URL(request.url)
  if (request.method !== 'GET' || url.origin !== location.origin || url.pathname.startsWith('/v1/')) return
  const wanted = request.mode === 'navigate' ? page : url.pathname
  event.respondWith(
    caches
      .open(cacheName)
      .then((cache) => cache.match(wanted))
      .then((kept) => kept ?? fetch(request)),
  )
})
