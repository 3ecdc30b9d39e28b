// Shows the notice of the page when the app's code or its words don't arrive, and begins again once there is a network.
addEventListener(
  'error',
  ({ target }) => {
    if (!(target instanceof Element && target.matches('script[type=module], #root'))) return
    const root = document.documentElement
    // The app has chosen its language by the time its words are missing.
    if (target.id !== 'root') root.lang = navigator.language.slice(0, 2)
    root.classList.add('has-not-started')
    const showNetwork = () => {
      document.querySelector('.start-failed .without-network').hidden = navigator.onLine
      document.querySelector('.start-failed .btn').hidden = !navigator.onLine
    }
    showNetwork()
    addEventListener('offline', showNetwork)
    addEventListener('online', () => location.reload())
  },
  true,
)
