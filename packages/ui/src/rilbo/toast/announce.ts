function addRegion(role: 'status' | undefined): HTMLElement {
  const paragraph = document.createElement('p')
  paragraph.className = 'vh'
  if (role) paragraph.setAttribute('role', role)
  paragraph.setAttribute('aria-live', 'polite')
  document.body.append(paragraph)
  return paragraph
}

/**
 * A voice of its own. Of two sentences that one voice is given at once, only the later is read. As `status` it tells
 * what came of something.
 */
export function makeAnnouncer(role?: 'status'): (text: string) => void {
  let kept: HTMLElement | undefined
  return (text) => {
    if (typeof document === 'undefined') return
    if (!kept?.isConnected) kept = addRegion(role)
    const region = kept
    // Emptied first, so that the same sentence is read again.
    region.textContent = ''
    setTimeout(() => {
      region.textContent = text
    }, 60)
  }
}

/** Has a sentence read aloud without showing it. */
export const announce = makeAnnouncer('status')
