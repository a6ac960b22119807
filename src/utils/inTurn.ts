const last = new Map<string, Promise<unknown>>()

/** Does one work of a name after the other. */
export function inTurn<Result>(name: string, work: () => Promise<Result>) {
  const done = (last.get(name) ?? Promise.resolve()).then(work)
  last.set(
    name,
    done.catch(() => {}),
  )
  return done
}
