import { expect, test } from 'vitest'
import type { Face } from '../../../platform/pictures/types'
import {
  currentAction,
  detectionReducer,
  fixedActions,
  initialState,
  progressOf,
  randomActions,
  type LivenessAction,
} from './detections'

type Look = Partial<Omit<Face, 'bounds'>> & { box?: number[] }
const faceOf = ({ box = [100, 100, 160, 160], ...look }: Look): Face => ({
  bounds: { origin: { x: box[0]!, y: box[1]! }, size: { width: box[2]!, height: box[3]! } },
  yawAngle: 0,
  rollAngle: 0,
  smilingProbability: 0,
  leftEyeOpenProbability: 1,
  rightEyeOpenProbability: 1,
  ...look,
})
const right = { yawAngle: 16 }
const left = { yawAngle: -16 }
const blink = { leftEyeOpenProbability: 0.2, rightEyeOpenProbability: 0.2 }
const smile = { smilingProbability: 0.8 }

const random = randomActions({ size: 360, margin: 50 })
const run = (kind: typeof fixedActions, list: LivenessAction[], looks: (Look | null)[]) =>
  looks.reduce(
    (state, look) => detectionReducer(state, look ? [faceOf(look)] : [], kind),
    initialState(list),
  )

test.each<[string, (Look | null)[], string | undefined]>([
  ['all four', [right, left, blink, smile], undefined],
  ['a turn to the wrong side', [left], 'TURN_HEAD_RIGHT'],
  ['a turn of exactly ten degrees', [{ yawAngle: 10 }], 'TURN_HEAD_RIGHT'],
  ['one closed eye', [right, left, { leftEyeOpenProbability: 0.2 }], 'SMILE'],
  ['half a smile', [right, left, blink, { smilingProbability: 0.7 }], 'SMILE'],
  ['a lost face', [right, left, blink, null], 'TURN_HEAD_RIGHT'],
])('after %s the fixed check asks for the right action', (_, looks, expected) =>
  expect(currentAction(run(fixedActions, fixedActions.list, looks))).toBe(expected),
)

const rolls = (...last: number[]) =>
  [...Array(9).fill(0), ...last].map((rollAngle) => ({ rollAngle }))
test.each<[string, LivenessAction[], (Look | null)[], string | undefined, number]>([
  ['nothing', ['BLINK', 'SMILE'], [{}], 'BLINK', 1 / 3],
  ['one closed eye', ['BLINK'], [{ leftEyeOpenProbability: 0.2 }], 'BLINK', 1 / 2],
  ['all', ['BLINK', 'SMILE'], [blink, smile], undefined, 1],
  ['a lost face', ['BLINK', 'SMILE'], [blink, null], 'TURN_HEAD_LEFT', 0],
  ['a face at the edge', ['SMILE'], [{ ...smile, box: [-50, 250, 160, 160] }], undefined, 1],
  ['one beyond it', ['SMILE'], [{ ...smile, box: [-51, 250, 160, 160] }], 'TURN_HEAD_LEFT', 0],
  ['one that fills the picture', ['SMILE'], [{ ...smile, box: [45, 45, 270, 270] }], 'SMILE', 0],
  ['one that then draws back', ['SMILE'], [{ box: [45, 45, 270, 270] }, smile], undefined, 1],
  ['one that comes closer', ['SMILE'], [{}, { ...smile, box: [45, 45, 270, 270] }], undefined, 1],
  ['a head held still', ['NOD'], rolls(1), 'NOD', 1 / 2],
  ['a head that moved', ['NOD'], rolls(-1.1), undefined, 1],
])(
  'after %s the random check has the right action and progress',
  (_, list, looks, expected, progress) => {
    const state = run(random, list, looks)
    expect([currentAction(state), progressOf(state)]).toEqual([expected, progress])
  },
)

test('the random check accepts only one face', () => {
  const state = detectionReducer(initialState(['SMILE']), [faceOf(smile), faceOf({})], random)
  expect(state.face).toBe('missing')
})
