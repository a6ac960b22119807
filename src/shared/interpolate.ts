/** The value at an offset, where `values` belong to the ascending places `at` and change evenly. */
export function interpolate(at: number[], values: number[], offset: number) {
  const next = at.findIndex((place) => place >= offset)
  if (next <= 0) return values[next === 0 ? 0 : at.length - 1]!
  const [from, to] = [at[next - 1]!, at[next]!]
  const share = (offset - from) / (to - from)
  return values[next - 1]! + (values[next]! - values[next - 1]!) * share
}
