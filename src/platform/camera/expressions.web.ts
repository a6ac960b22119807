import type { MeasuredFace } from './faceReader'
import type { Face } from '../pictures/types'

type Mesh = MeasuredFace['mesh']
type Expressions = Pick<
  Face,
  'leftEyeOpenProbability' | 'rightEyeOpenProbability' | 'smilingProbability'
>

/** The distance of two points of a face in three dimensions, so that it stays the same when the head turns. */
const distance = (mesh: Mesh, from: number, to: number) =>
  Math.hypot(...[0, 1, 2].map((axis) => (mesh[from]![axis] ?? 0) - (mesh[to]![axis] ?? 0)))

/** Maps the ratio of a measure to its usual value: `none` or less gives 0, `all` or more gives 1. */
const scaled = (measure: number, usual: number, none: number, all: number) =>
  Math.min(1, Math.max(0, (measure / usual - none) / (all - none)))

/**
 * Detects open eyes and a smile from the points of a face. People differ more from each other than one
 * person's open eye from the closed one, so each measure is compared with its values of the last seconds.
 */
export function watchExpressions() {
  const usualEyes = [0.33, 0.33, 0.33]
  const usualMouths = [0.54, 0.54, 0.54]
  let eyes = usualEyes
  let mouths = usualMouths

  return (mesh: Mesh | undefined): Expressions => {
    if (!mesh?.length) {
      // Start anew, since the next face may be another person's.
      eyes = usualEyes
      mouths = usualMouths
      return { leftEyeOpenProbability: 1, rightEyeOpenProbability: 1, smilingProbability: 0 }
    }
    const right = distance(mesh, 159, 145) / distance(mesh, 33, 133)
    const left = distance(mesh, 386, 374) / distance(mesh, 362, 263)
    const mouth = distance(mesh, 61, 291) / distance(mesh, 33, 263)
    eyes = [...eyes, (left + right) / 2].slice(-30)
    mouths = [...mouths, mouth].slice(-30)
    const open = [...eyes].sort((a, b) => b - a)[Math.floor(eyes.length / 4)]!
    const calm = Math.min(0.58, [...mouths].sort((a, b) => a - b)[Math.floor(mouths.length / 4)]!)
    return {
      leftEyeOpenProbability: scaled(left, open, 0.65, 0.9),
      rightEyeOpenProbability: scaled(right, open, 0.65, 0.9),
      smilingProbability: scaled(mouth, calm, 1.02, 1.17),
    }
  }
}
