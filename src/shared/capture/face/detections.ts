import type { Bounds, Face } from '../../../platform/pictures/types'

export type LivenessAction = 'BLINK' | 'TURN_HEAD_LEFT' | 'TURN_HEAD_RIGHT' | 'NOD' | 'SMILE'

/** The movements that a flow asks for, and how they are detected. */
export type Detections = {
  /** The actions in order. When the face is lost, the check starts again with this list. */
  list: LivenessAction[]
  /** The check starts with a random one of these lists instead. */
  random?: LivenessAction[][]
  passes: Record<LivenessAction, (face: Face, rolls: number[]) => boolean>
  /** There must be only one face, within this square. */
  frame?: {
    size: number
    /** How far the face may exceed the square. */
    margin: number
  }
}

type DetectionState = {
  detectionsList: LivenessAction[]
  /** Equals the list's length when all actions are done. */
  currentDetectionIndex: number
  /** "awaited" before the first frame. */
  face: 'awaited' | 'detected' | 'missing' | 'tooBig'
  /** The roll angles of the last frames, to detect a nod. */
  rolls: number[]
}

const ROLL_COUNT = 10
/** How much the last roll angle must differ from the mean of those before it. */
const NOD_ANGLE = 1.1
/** A face must be smaller than the square by this much, or it is too close. */
const MIN_SPACE = 90

const mean = (values: number[]) =>
  values.reduce((sum, value) => sum + Math.abs(value), 0) / values.length

const hasNodded = (_: Face, rolls: number[]) =>
  rolls.length === ROLL_COUNT &&
  Math.abs(mean(rolls.slice(0, -1)) - mean(rolls.slice(-1))) >= NOD_ANGLE

/** Four actions in a fixed order. */
export const fixedActions: Detections = {
  list: ['TURN_HEAD_RIGHT', 'TURN_HEAD_LEFT', 'BLINK', 'SMILE'],
  passes: {
    TURN_HEAD_RIGHT: ({ yawAngle }) => yawAngle > 10,
    TURN_HEAD_LEFT: ({ yawAngle }) => yawAngle < -10,
    BLINK: (face) => Math.min(face.leftEyeOpenProbability, face.rightEyeOpenProbability) < 0.3,
    SMILE: ({ smilingProbability }) => smilingProbability > 0.7,
    NOD: hasNodded,
  },
}

/** Four or five actions in a random order, against recorded videos. */
export const randomActions = (frame: Detections['frame']): Detections => ({
  list: ['TURN_HEAD_LEFT', 'BLINK', 'TURN_HEAD_RIGHT', 'SMILE', 'NOD'],
  random: [
    ['NOD', 'BLINK', 'TURN_HEAD_LEFT', 'TURN_HEAD_RIGHT', 'SMILE'],
    ['TURN_HEAD_LEFT', 'BLINK', 'TURN_HEAD_RIGHT', 'SMILE'],
    ['SMILE', 'TURN_HEAD_LEFT', 'TURN_HEAD_RIGHT', 'BLINK'],
    ['BLINK', 'SMILE', 'TURN_HEAD_RIGHT', 'TURN_HEAD_LEFT', 'NOD'],
    ['TURN_HEAD_RIGHT', 'SMILE', 'TURN_HEAD_LEFT', 'BLINK', 'NOD'],
  ],
  passes: {
    TURN_HEAD_RIGHT: ({ yawAngle }) => yawAngle >= 15,
    TURN_HEAD_LEFT: ({ yawAngle }) => yawAngle <= -15,
    BLINK: (face) => Math.max(face.leftEyeOpenProbability, face.rightEyeOpenProbability) <= 0.3,
    SMILE: ({ smilingProbability }) => smilingProbability >= 0.7,
    NOD: hasNodded,
  },
  frame,
})

export const initialState = (detectionsList: LivenessAction[]): DetectionState => ({
  detectionsList,
  currentDetectionIndex: 0,
  face: 'awaited',
  rolls: [],
})

export const startOf = ({ list, random = [list] }: Detections) =>
  initialState(random[Math.floor(Math.random() * random.length)]!)

/** The state when all actions are done. */
export const endOf = ({ list }: Detections): DetectionState => ({
  ...initialState(list),
  currentDetectionIndex: list.length,
})

/** The current action, or undefined when all are done. */
export const currentAction = ({ detectionsList, currentDetectionIndex }: DetectionState) =>
  detectionsList[currentDetectionIndex]

/** From 0 to 1. Detecting a face counts as the first step. */
export const progressOf = ({ detectionsList, currentDetectionIndex, face }: DetectionState) =>
  face === 'detected' ? (currentDetectionIndex + 1) / (detectionsList.length + 1) : 0

const isWithin = ({ origin, size }: Bounds, frame: NonNullable<Detections['frame']>) =>
  [
    [origin.x, size.width],
    [origin.y, size.height],
  ].every(
    ([start, length]) =>
      start! + frame.margin >= 0 && start! + length! - frame.margin <= frame.size,
  )

/** The state after a frame with these faces. Each frame completes one action at most. */
export function detectionReducer(
  state: DetectionState,
  faces: Face[],
  { list, passes, frame }: Detections,
): DetectionState {
  const action = currentAction(state)
  if (!action) return state
  const face = faces[0]
  if (!face || (frame && (faces.length > 1 || !isWithin(face.bounds, frame))))
    return { ...initialState(list), face: 'missing', rolls: state.rolls }

  const { width, height } = face.bounds.size
  if (frame && state.face !== 'detected' && Math.min(width, height) >= frame.size - MIN_SPACE)
    return { ...state, face: 'tooBig' }

  const rolls = action === 'NOD' ? [...state.rolls, face.rollAngle].slice(-ROLL_COUNT) : state.rolls
  const passed = passes[action](face, rolls) ? 1 : 0
  const currentDetectionIndex = state.currentDetectionIndex + passed
  return { ...state, face: 'detected', rolls, currentDetectionIndex }
}
