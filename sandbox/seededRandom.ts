/** A seeded generator, so that a test plays the same sequences in every run. */
export function seededRandom() {
  let state = 0
  function random() {
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0
    return state / 2 ** 32
  }
  return {
    seed: (seed: number) => void (state = seed),
    chance: (share: number) => random() < share,
    pick: <Value>(values: readonly Value[]) => values[Math.floor(random() * values.length)]!,
  }
}
