import type { Bounds, Face } from '../../../platform/pictures/types'

export type LivenessAction = 'BLINK' | 'TURN_HEAD_LEFT' | 'TURN_HEAD_RIGHT' | 'NOD' | 'SMILE'

/** What a flow asks of the person before the camera. */
export type Detections = {
  /** The order in which the actions are asked for, and again once the face was lost. */
  list: LivenessAction[]
  /** Lists one of which takes the place of the first. */
  random?: LivenessAction[][]
  passes: Record<LivenessAction, (face: Face, rolls: number[]) => boolean>
  /** Only one face may be there, and it has to be within this square. */
  frame?: {
    size: number
    /** How far it may reach beyond the square. */
    margin: number
  }
}

export type DetectionState = {
  detectionsList: LivenessAction[]
  /** As many as the list has when the person has done all. */
  currentDetectionIndex: number
  /** "awaited" before the first look. */
  face: 'awaited' | 'detected' | 'missing' | 'tooBig'
  /** How the head leant at the last looks. */
  rolls: number[]
}

const ROLLS = 10
const NODDED = 1.1
/** A face is too close when it fills the square but for this. */
const ROOM = 90

const mean = (values: number[]) =>
  values.reduce((sum, value) => sum + Math.abs(value), 0) / values.length

const hasNodded = (_: Face, rolls: number[]) =>
  rolls.length === ROLLS && Math.abs(mean(rolls.slice(0, -1)) - mean(rolls.slice(-1))) >= NODDED

/** The same four actions for everybody. */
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

/** Four or five actions that nobody can know beforehand. */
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

/** What is asked for now; nothing when all is done. */
export const currentAction = ({ detectionsList, currentDetectionIndex }: DetectionState) =>
  detectionsList[currentDetectionIndex]

/** From 0 to 1: the face itself counts as a step. */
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

/** What follows from one look at the faces before the camera: one action at most is passed by it. */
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
  if (frame && state.face !== 'detected' && Math.min(width, height) >= frame.size - ROOM)
    return { ...state, face: 'tooBig' }

  const rolls = action === 'NOD' ? [...state.rolls, face.rollAngle].slice(-ROLLS) : state.rolls
  const passed = passes[action](face, rolls) ? 1 : 0
  const currentDetectionIndex = state.currentDetectionIndex + passed
  return { ...state, face: 'detected', rolls, currentDetectionIndex }
}
