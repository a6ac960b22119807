/** Listeners to an event, called in the order in which they were added. */
export function listeners<Event>() {
  const all = new Set<{ hear(event: Event): void }>()
  return {
    add(hear: (event: Event) => void) {
      const entry = { hear }
      all.add(entry)
      return () => void all.delete(entry)
    },
    tell: (event: Event) => [...all].forEach((entry) => entry.hear(event)),
  }
}
