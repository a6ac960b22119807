import type { Clipboard } from './types'

const write = (text: string) => navigator.clipboard.writeText(text)

/** Resolves when the finger that touches the screen has left it. */
const lifted = () =>
  new Promise((resolve) => {
    for (const end of ['touchend', 'touchcancel'])
      addEventListener(end, resolve, { once: true, capture: true })
  })

export const clipboard: Clipboard = {
  copy: (text) =>
    write(text).catch(async (refusal) => {
      if (navigator.userActivation?.isActive !== false) throw refusal
      // Firefox and Safari allow no copying during a long press, only when it ends.
      await lifted()
      await write(text)
    }),
}
