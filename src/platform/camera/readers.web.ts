import type { Face } from '../pictures/types'
import { simulatedCamera } from '../simulatedPhone'
import { onDiscard } from '../takenFiles'
import { openFaceReader } from './faceReader'
import { openTextReader } from './textReader'
import type { Reads } from './types'

export type ReadFrame = (frame: HTMLCanvasElement) => Promise<{ text: string; faces: Face[] }>
export type Reader = { readFrame: ReadFrame; close(): void }

const readers = new Map<Reads, Promise<Reader>>()

const open = { text: openTextReader, faces: openFaceReader }

/** Loads the text or the face reader, once. The positions of faces are in pixels of the frame. */
export async function reading(reads: Reads): Promise<ReadFrame> {
  const simulated = await simulatedCamera()
  if (simulated) return simulated.readFrame
  const reader = readers.get(reads) ?? open[reads]()
  readers.set(reads, reader)
  onDiscard(closeReaders)
  // A reader that could not be loaded is tried again the next time.
  return (await reader.catch((error) => (readers.delete(reads), Promise.reject(error)))).readFrame
}

/** Closes the readers to free their memory. */
export function closeReaders() {
  readers.forEach((reader) => void reader.then(({ close }) => close()).catch(() => {}))
  readers.clear()
}
