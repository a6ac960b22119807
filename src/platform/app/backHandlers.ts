const handlers: { handle(): boolean }[] = []

export function addBackHandler(handle: () => boolean) {
  const entry = { handle }
  handlers.push(entry)
  return () => {
    const at = handlers.indexOf(entry)
    if (at >= 0) handlers.splice(at, 1)
  }
}

/** Asks the handlers, the last one first. A press that no handler takes closes a phone's app; a page stays. */
export const pressBack = () => [...handlers].reverse().some((entry) => entry.handle())
