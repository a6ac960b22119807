const lastTasks = new Map<string, Promise<unknown>>()

/** Runs tasks of the same name one after the other. */
export function inTurn<Result>(name: string, task: () => Promise<Result>) {
  const done = (lastTasks.get(name) ?? Promise.resolve()).then(task)
  lastTasks.set(
    name,
    done.catch(() => {}),
  )
  return done
}
