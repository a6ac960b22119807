const handlers = new Set<{ handle(): boolean }>()

export function addBackHandler(handle: () => boolean) {
  const entry = { handle }
  handlers.add(entry)
  return () => void handlers.delete(entry)
}

/** Calls the handlers, the newest first, until one returns true. */
export const pressBack = () => [...handlers].reverse().some((entry) => entry.handle())
