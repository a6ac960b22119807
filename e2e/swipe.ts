import type { Page } from '@playwright/test'

type Place = { x: number; y: number }

/** Moves a finger over the page, and waits for `hold` before it lets go. */
export async function swipe(page: Page, from: Place, to: Place, hold?: () => Promise<unknown>) {
  const devtools = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', touchPoints: Place[]) =>
    devtools.send('Input.dispatchTouchEvent', { type, touchPoints })
  await touch('touchStart', [from])
  for (let part = 0.1; part <= 1; part += 0.1)
    await touch('touchMove', [
      { x: from.x + part * (to.x - from.x), y: from.y + part * (to.y - from.y) },
    ])
  await hold?.()
  await touch('touchEnd', [])
}
