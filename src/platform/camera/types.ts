import type { Ref } from 'react'
import type { Face, Picture } from '../pictures/types'

/** What is recognised in the camera's frames: the text of documents, or faces. */
export type Reads = 'text' | 'faces'

export type Frame = {
  /** The lines from top to bottom, with recognition errors corrected. */
  text: string
  /** Largest first. */
  faces: Face[]
  /** Saves the visible part of this frame. Call it before the next frame arrives. */
  picture(): Promise<Picture>
}

/** "refused": the holder has not given the permission. "missing": no camera, or another program uses it. */
export type CameraTrouble = 'refused' | 'missing'

/** The camera fills its parent, and asks for the permission itself. */
export type CameraProps = {
  facing: 'back' | 'front'
  /** If unset, no frames are read. It may change while the camera is open. */
  reads?: Reads | undefined
  /** Set it to use `record`, leave it out to use `takePicture`. */
  recordsVideo?: boolean | undefined
  /** Called for a few frames a second, including those without text or faces. */
  onFrame?: ((frame: Frame) => void) | undefined
  /** Called when the camera is open and the reader is loaded, and again when `reads` changes. */
  onReady?: (() => void) | undefined
  /** To retry, mount a new camera by giving it another `key`. */
  onTrouble: (trouble: CameraTrouble) => void
  ref?: Ref<CameraHandle> | undefined
}

export type CameraHandle = {
  /** The visible part, in the camera's full resolution. */
  takePicture(): Promise<Picture>
  /** Records a video without sound. Rejects if the camera closes before the time is up. */
  record(milliseconds: number): Promise<{ uri: string }>
}

/** Loads the reader early, from the page before the camera. */
export type PrepareReading = (reads: Reads) => void
