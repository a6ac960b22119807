import type { Ref } from 'react'
import type { Face, Picture } from '../pictures/types'

/** What the camera is watched for: text for documents, faces for the person holding the phone. */
export type Reads = 'text' | 'faces'

export type Frame = {
  /** Its lines from top to bottom, each with characters that look alike already put right. */
  text: string
  /** The largest first. */
  faces: Face[]
  /** This very frame, as much of it as the view shows. Ask before the next one comes. */
  picture(): Promise<Picture>
}

/** "refused" is for the holder to change; "missing" when there is no camera, or another program holds it. */
export type CameraTrouble = 'refused' | 'missing'

/** Fills its parent with what the camera sees, and asks for the permission by itself. */
export type CameraProps = {
  facing: 'back' | 'front'
  /** Nothing is read without it. It may change while the camera is open. */
  reads?: Reads | undefined
  /** It records videos; without it, it takes pictures. */
  recordsVideo?: boolean | undefined
  /** Hears of a few frames a second, of fewer on a slow machine, also of those that show nothing. */
  onFrame?: ((frame: Frame) => void) | undefined
  /** The camera is open, and what it is watched for can be read. Told anew when `reads` changes. */
  onReady?: (() => void) | undefined
  /** To try again, draw the camera anew: give it another `key`. */
  onTrouble: (trouble: CameraTrouble) => void
  ref?: Ref<CameraHandle> | undefined
}

export type CameraHandle = {
  /** As much as the view shows, as large as the camera gives it. */
  takePicture(): Promise<Picture>
  /** A video without sound that ends by itself. Rejects when the camera closes before. */
  record(milliseconds: number): Promise<{ uri: string }>
}

/** Loads what reads frames ahead of the camera, from a page that leads to it. */
export type PrepareReading = (reads: Reads) => void
