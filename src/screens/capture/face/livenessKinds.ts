import type { TextKey } from '../../../i18n'
import { PREVIEW_SIZE, type WindowName } from '../windows'
import { fixedActions, randomActions, type Detections, type LivenessAction } from './detections'

/** How a flow has people prove that they are there. */
export type LivenessKind = {
  detections: Detections
  window: WindowName
  /** The holder looks at the selfie and may take another one. */
  isConfirmed: boolean
  prompts: Record<LivenessAction, TextKey>
  /** What is said once no face is there any more. */
  missing?: TextKey
  /** What is said for as long as no face is where it should be. */
  guide?: TextKey
}

export const liveness: LivenessKind = {
  detections: fixedActions,
  window: 'face',
  isConfirmed: true,
  prompts: {
    TURN_HEAD_RIGHT: 'NewRegistration.MoveYourFaceToRight',
    TURN_HEAD_LEFT: 'NewRegistration.MoveYourFaceToLeft',
    BLINK: 'NewRegistration.BlinkYourEyes',
    SMILE: 'NewRegistration.PleaseSmile',
    NOD: 'Registration.RaiseHead',
  },
  missing: 'NewRegistration.ThereIsNoFace',
}

/** How long the video is that follows it, in milliseconds. */
export const SELFIE_VIDEO = 5000

const classic = (margin: number): LivenessKind => ({
  detections: randomActions({ size: PREVIEW_SIZE, margin }),
  window: 'circle',
  isConfirmed: false,
  prompts: {
    TURN_HEAD_RIGHT: 'Registration.TurnRight',
    TURN_HEAD_LEFT: 'Registration.TurnLeft',
    BLINK: 'Registration.BlinkEyes',
    SMILE: 'Registration.Smile',
    NOD: 'Registration.RaiseHead',
  },
  guide: 'Registration.PositionYourFaceInTheCircle',
})

export const classicLiveness = classic(50)
/** For holders who are asked again: their face has to be better in the middle. */
export const repeatedLiveness = classic(25)

/** How long the video is that follows these two, in milliseconds. */
export const CLASSIC_VIDEO = 6000
