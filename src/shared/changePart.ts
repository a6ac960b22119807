import { SYNC_TIME } from '../services/core/changes'

/** Records that this device has replaced at the server, and what it saved in their place. */
let replaced: { name: string; old: string; saved: unknown; at: number }[] = []

/**
 * Changes a part of a record that the server only takes as a whole. `read` is the record as the server has just
 * returned it, since another device may have changed the rest. For some seconds after a change the server may still
 * return the record from before it: then this goes on from what was saved. Resolves to false if there was nothing to
 * change.
 */
export async function changePart<Whole>(
  name: string,
  read: Whole,
  change: (whole: Whole) => Whole,
  save: (whole: Whole) => Promise<unknown>,
) {
  replaced = replaced.filter(({ at }) => Date.now() - at < SYNC_TIME)
  const latest = replaced.reduce(
    (whole, own) =>
      own.name === name && own.old === JSON.stringify(whole) ? (own.saved as Whole) : whole,
    read,
  )
  const next = change(latest)
  if (next === latest) return false
  await save(next)
  replaced.push({ name, old: JSON.stringify(latest), saved: next, at: Date.now() })
  return true
}
