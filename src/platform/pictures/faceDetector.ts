import { requireNativeModule } from 'expo'
import type { Face } from './types'

type Point = { x: number; y: number }

/** What the native side answers; the package's own types say otherwise. */
type DetectedFace = {
  /** Of `size`, `x` is the width and `y` the height. */
  frame: { origin: Point; size: Point }
  headEulerAngleY: number | null
  headEulerAngleZ: number | null
  smilingProbability: number | null
  leftEyeOpenProbability: number | null
  rightEyeOpenProbability: number | null
}

type FaceDetection = {
  initialize(options: { classificationMode: boolean }): Promise<void>
  detectFaces(uri: string): Promise<{ faces: DetectedFace[] }>
}

const native = requireNativeModule<FaceDetection>('RNMLKitFaceDetection')
let start: Promise<void> | undefined

/** Android gives nothing where the detector wasn't sure, and iOS no more than 0. */
const orDefault = (probability: number | null, fallback: number) =>
  probability && probability > 0 ? probability : fallback

/** The faces of a picture, in its pixels. It may lie on its side if it says so. */
export async function detectFaces(uri: string): Promise<Face[]> {
  start ??= native.initialize({ classificationMode: true })
  await start.catch((error) => {
    start = undefined
    throw error
  })
  const { faces } = await native.detectFaces(uri)
  return faces.map(({ frame: { origin, size }, ...face }) => ({
    bounds: { origin, size: { width: size.x, height: size.y } },
    // The detector counts what turns towards the right side of the picture.
    yawAngle: -(face.headEulerAngleY ?? 0),
    rollAngle: face.headEulerAngleZ ?? 0,
    leftEyeOpenProbability: orDefault(face.leftEyeOpenProbability, 1),
    rightEyeOpenProbability: orDefault(face.rightEyeOpenProbability, 1),
    smilingProbability: orDefault(face.smilingProbability, 0),
  }))
}
