import type { RNMLKitFaceDetectionResult } from '@infinitered/react-native-mlkit-face-detection'
import { requireNativeModule } from 'expo'
import type { Face } from './types'

type FaceDetection = {
  initialize(options: { classificationMode: boolean }): Promise<void>
  detectFaces(uri: string): Promise<RNMLKitFaceDetectionResult>
}

const native = requireNativeModule<FaceDetection>('RNMLKitFaceDetection')
let start: Promise<void> | undefined

/** Where the detector isn't sure, Android returns null, and iOS 0 or less. */
const orDefault = (probability: number | null | undefined, fallback: number) =>
  probability && probability > 0 ? probability : fallback

/** The faces in a picture, in its pixels. Its EXIF orientation is taken into account. */
export async function detectFaces(uri: string): Promise<Face[]> {
  start ??= native.initialize({ classificationMode: true })
  await start.catch((error) => {
    start = undefined
    throw error
  })
  const { faces } = await native.detectFaces(uri)
  return faces.map(({ frame: { origin, size }, ...face }) => ({
    // Its `x` is the width and its `y` the height.
    bounds: { origin, size: { width: size.x, height: size.y } },
    // The detector's angle is positive towards the right side of the picture, ours the other way.
    yawAngle: -(face.headEulerAngleY ?? 0),
    rollAngle: face.headEulerAngleZ ?? 0,
    leftEyeOpenProbability: orDefault(face.leftEyeOpenProbability, 1),
    rightEyeOpenProbability: orDefault(face.rightEyeOpenProbability, 1),
    smilingProbability: orDefault(face.smilingProbability, 0),
  }))
}
