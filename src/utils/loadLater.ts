import { app } from '../platform/app'
import { withTimeout } from './withTimeout'

/** In milliseconds. */
const LOAD_TIME = 30_000
const CHECK_TIME = 5000

/** A file of the client's code could not be loaded. */
export class LoadFailure extends Error {
  constructor(
    reason: unknown,
    /** A newer release has replaced the files of this one, so only a restart helps. */
    readonly isOutdated: boolean,
    /** Whether the file is still being loaded. */
    readonly isPending: () => boolean,
  ) {
    super(String(reason))
  }
}

/** Waits for a file of code that isn't loaded at the start: `await loadLater(import('./texts'))`. */
export async function loadLater<File>(file: Promise<File>) {
  let isPending = true
  try {
    return await withTimeout(
      LOAD_TIME,
      file.finally(() => (isPending = false)),
    )
  } catch (reason) {
    const isOutdated = await withTimeout(CHECK_TIME, app.isOutdated()).catch(() => false)
    throw new LoadFailure(reason, isOutdated, () => isPending)
  }
}
