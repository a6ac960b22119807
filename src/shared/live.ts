import { useEffect, useState, useSyncExternalStore } from 'react'
import { listeners } from '../utils/listeners'

/** A value that can change while another screen shows it. */
export type Live<Value> = { now: () => Value; onChange: (listener: () => void) => () => void }

/** A value that never changes. */
export const still = <Value>(value: Value): Live<Value> => ({
  now: () => value,
  onChange: () => () => {},
})

/** Passes a changing value to another screen. Route parameters alone would keep the first value. */
export function useLive<Value>(value: Value): Live<Value> {
  const [{ live, give }] = useState(() => {
    let current = value
    const changes = listeners<void>()
    const give = (next: Value) => {
      current = next
      changes.tell()
    }
    return { live: { now: () => current, onChange: changes.add }, give }
  })
  useEffect(() => give(value), [give, value])
  return live
}

export const useNow = <Value>({ now, onChange }: Live<Value>) => useSyncExternalStore(onChange, now)
