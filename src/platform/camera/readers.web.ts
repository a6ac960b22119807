import type { Face } from '../pictures/types'
import { simulatedCamera } from '../simulatedPhone'
import { onDiscard } from '../takenFiles'
import type { Reads } from './types'

export type ReadFrame = (frame: HTMLCanvasElement) => Promise<{ text: string; faces: Face[] }>
export type Reader = { readFrame: ReadFrame; close(): void }

const readers = new Map<Reads, Promise<Reader>>()

const open = async (reads: Reads) =>
  reads === 'text'
    ? (await import('./textReader')).openTextReader()
    : (await import('./faceReader')).openFaceReader()

/** What reads frames; it is loaded once. Faces lie in pixels of the frame that is given. */
export async function reading(reads: Reads): Promise<ReadFrame> {
  const simulated = await simulatedCamera()
  if (simulated) return simulated.readFrame
  const reader = readers.get(reads) ?? open(reads)
  readers.set(reads, reader)
  onDiscard(closeReaders)
  // A lost connection may be back the next time.
  return (await reader.catch((error) => (readers.delete(reads), Promise.reject(error)))).readFrame
}

/** Gives back the memory that the readers take. */
export function closeReaders() {
  readers.forEach((reader) => void reader.then(({ close }) => close()).catch(() => {}))
  readers.clear()
}
