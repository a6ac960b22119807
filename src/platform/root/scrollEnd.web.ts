/** How long a page has stood still when its scrolling has ended, in milliseconds. */
const REST = 120

// Sends `scrollend`, which Safari has only since version 26.2.
if (!('onscrollend' in window)) {
  let isHeld = false
  for (const type of ['touchstart', 'touchend', 'touchcancel'] as const)
    addEventListener(type, ({ touches }) => (isHeld = touches.length > 0), {
      capture: true,
      passive: true,
    })

  const timers = new WeakMap<EventTarget, ReturnType<typeof setTimeout>>()
  const wait = (page: EventTarget) => {
    clearTimeout(timers.get(page))
    const end = () => (isHeld ? wait(page) : page.dispatchEvent(new Event('scrollend')))
    timers.set(page, setTimeout(end, REST))
  }
  addEventListener('scroll', ({ target }) => wait(target!), { capture: true, passive: true })
}
