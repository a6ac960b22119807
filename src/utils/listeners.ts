/** A list of listeners to an event. They are called in the order in which they were added. */
export function listeners<Event>() {
  const all = new Set<{ listener(event: Event): void }>()
  return {
    add(listener: (event: Event) => void) {
      const entry = { listener }
      all.add(entry)
      return () => void all.delete(entry)
    },
    tell: (event: Event) => [...all].forEach((entry) => entry.listener(event)),
  }
}
