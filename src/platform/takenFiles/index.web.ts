import { noteTaken } from './flows'
import type { TakenFiles } from './types'

const endings = new Set<() => void>()

/** Has something done when the files are discarded. */
export function whenDiscarded(end: () => void) {
  noteTaken()
  endings.add(end)
}

/** An address for a file, until all of them are discarded. */
export function keepFile(file: Blob) {
  const uri = URL.createObjectURL(file)
  whenDiscarded(() => URL.revokeObjectURL(uri))
  return uri
}

async function discard() {
  endings.forEach((end) => end())
  endings.clear()
}

export const takenFiles: TakenFiles = { discard, discardAll: discard }
