const handlers: { handle(): boolean }[] = []

export function addBackHandler(handle: () => boolean) {
  const entry = { handle }
  handlers.push(entry)
  return () => {
    const at = handlers.indexOf(entry)
    if (at >= 0) handlers.splice(at, 1)
  }
}

/** Calls the handlers, the newest first, until one returns true. */
export const pressBack = () => [...handlers].reverse().some((entry) => entry.handle())
