let announcer: HTMLElement | undefined

function makeAnnouncer(): HTMLElement {
  const paragraph = document.createElement('p')
  paragraph.className = 'vh'
  paragraph.setAttribute('role', 'status')
  paragraph.setAttribute('aria-live', 'polite')
  document.body.append(paragraph)
  return paragraph
}

/** Has a sentence read aloud without showing it. It is emptied first, so that the same sentence is read again. */
export function announce(text: string): void {
  if (typeof document === 'undefined') return
  if (!announcer?.isConnected) announcer = makeAnnouncer()
  const region = announcer
  region.textContent = ''
  setTimeout(() => {
    region.textContent = text
  }, 60)
}
