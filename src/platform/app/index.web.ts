import { signals } from '../signals'
import { addBackHandler, pressBack } from './backHandlers'
import type { App } from './types'

if (typeof document !== 'undefined') {
  // Focus doesn't count: another window beside this one is no absence.
  document.addEventListener('visibilitychange', () =>
    signals.state.tell(document.hidden ? 'background' : 'active'),
  )

  // One entry of our own lies above the page's. Going back leads to the page's entry, from which we
  // return at once; a second `pushState` there would be skipped by the browser's Back button.
  if (!history.state?.isClient) history.pushState({ isClient: true }, '')
  addEventListener('popstate', (event) => {
    if (event.state?.isClient) return
    history.forward()
    pressBack()
  })
}

export const app: App = {
  restart: () => location.reload(),
  async isOutdated() {
    const page = await fetch(location.pathname, { cache: 'no-store' })
    if (!page.ok) return false
    // The names of the page's own scripts change with their content.
    const names = await page.text()
    const scripts = [...document.querySelectorAll('script[defer]')]
    return scripts.some((script) => !names.includes(script.getAttribute('src')!))
  },
  exit() {},
  // A page can read all that it keeps, whoever looks at it.
  isActive: () => true,
  onStateChange: signals.state.add,
  onBack: addBackHandler,
  splashTime() {
    const [shown] = performance.getEntriesByName('first-contentful-paint')
    return shown ? performance.now() - shown.startTime : 0
  },
}
