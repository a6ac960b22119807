/** Who wants to hear of an event, told in the order in which they came. */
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
