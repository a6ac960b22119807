import { noteFileTaken } from './flows'
import type { TakenFiles } from './types'

const endings = new Set<() => void>()

/** Calls `end` when the files are discarded. */
export function onDiscard(end: () => void) {
  noteFileTaken()
  endings.add(end)
}

/** Creates an object URL, which is valid until the files are discarded. */
export function createFileUrl(file: Blob) {
  const uri = URL.createObjectURL(file)
  onDiscard(() => URL.revokeObjectURL(uri))
  return uri
}

async function discard() {
  endings.forEach((end) => end())
  endings.clear()
}

export const takenFiles: TakenFiles = { discard, discardAll: discard }
