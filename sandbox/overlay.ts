export type Partly<T> = T extends unknown[]
  ? T
  : T extends object
    ? { [K in keyof T]?: Partly<T[K]> }
    : T

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

/** Merges a partial record into another one, recursively. Lists and plain values are replaced. */
export function overlay<T extends object>(base: T, partial: Partly<T>): T {
  const target = base as Record<string, unknown>
  for (const [name, value] of Object.entries(partial)) {
    if (name === '__proto__') continue
    const old = Object.hasOwn(target, name) ? target[name] : undefined
    target[name] = isRecord(value) ? overlay(isRecord(old) ? old : {}, value) : value
  }
  return base
}
