import { signals } from '../signals'
import { addBackHandler, pressBack } from './backHandlers'
import type { App } from './types'

if (typeof document !== 'undefined') {
  // Not `blur`: a holder who uses another window beside this one still sees the client.
  document.addEventListener('visibilitychange', () =>
    signals.state.tell(document.hidden ? 'background' : 'active'),
  )

  // To catch the browser's Back button, an extra history entry is pushed above the page's own. Back leads
  // to the page's entry, and `forward` returns to the extra one. Browsers skip entries that were added without
  // a user gesture, so it is pushed at the first one, and not anew each time.
  const addEntry = () => {
    if (!history.state?.isClient) history.pushState({ isClient: true }, '')
  }
  for (const gesture of ['click', 'keydown'])
    addEventListener(gesture, addEntry, { capture: true, once: true })
  addEventListener('popstate', (event) => {
    if (event.state?.isClient) return
    history.forward()
    pressBack()
  })
}

export const app: App = {
  restart: () => location.reload(),
  stopLoading: () => stop(),
  async isOutdated() {
    const page = await fetch(location.pathname, { cache: 'no-store' })
    if (!page.ok) return false
    // The names of the scripts contain a hash of their content, so a new release has other names.
    const names = await page.text()
    const scripts = [...document.querySelectorAll('script[defer]')]
    return scripts.some((script) => !names.includes(script.getAttribute('src')!))
  },
  // Two entries back, since the client has two. Stays where a tab has no page before them.
  exit: () => history.go(-2),
  // Only asked because a locked phone can't read its storage in the background. A browser always can.
  isActive: () => true,
  onStateChange: signals.state.add,
  onBack: addBackHandler,
  splashTime() {
    const [shown] = performance.getEntriesByName('first-contentful-paint')
    return shown ? performance.now() - shown.startTime : 0
  },
}
