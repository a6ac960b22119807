const numbersOf = (version: string) => version.split('.').map((part) => parseInt(part, 10))

/** Compares major, minor and patch numbers. A number that one of the versions lacks is skipped. */
export function isLatestGreaterThanCurrent({ latest = '0.0.0', current = '0.0.0' }) {
  const newer = numbersOf(latest)
  const installed = numbersOf(current)
  for (const part of [0, 1, 2]) {
    const [a = NaN, b = NaN] = [newer[part], installed[part]]
    if (a !== b) return a > b
  }
  return false
}
