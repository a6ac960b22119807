import type { TextKey } from '../../../i18n'
import type { PhotoKind } from '../ConfirmPhoto'
import { PREVIEW_SIZE, type WindowName } from '../windows'
import { fixedActions, randomActions, type Detections, type LivenessAction } from './detections'

/** How a flow checks that a living person is in front of the camera. */
export type LivenessKind = {
  detections: Detections
  window: WindowName
  /** How the selfie is shown to be confirmed or taken again. Without it only one from an earlier visit is shown. */
  confirmedAs?: PhotoKind
  prompts: Record<LivenessAction, TextKey>
  /** The warning when the face is lost. */
  missing?: TextKey
  /** The hint while no face is inside the window. */
  guide?: TextKey
}

export const liveness: LivenessKind = {
  detections: fixedActions,
  window: 'face',
  confirmedAs: 'selfie',
  prompts: {
    TURN_HEAD_RIGHT: 'NewRegistration.MoveYourFaceToRight',
    TURN_HEAD_LEFT: 'NewRegistration.MoveYourFaceToLeft',
    BLINK: 'NewRegistration.BlinkYourEyes',
    SMILE: 'NewRegistration.PleaseSmile',
    NOD: 'Registration.RaiseHead',
  },
  missing: 'NewRegistration.ThereIsNoFace',
}

/** For a data update. */
export const renewedLiveness: LivenessKind = { ...liveness, confirmedAs: 'renewedSelfie' }

/** The length in milliseconds of the video after these two. */
export const SELFIE_VIDEO = 5000

const classic = (margin: number): LivenessKind => ({
  detections: randomActions({ size: PREVIEW_SIZE, margin }),
  window: 'circle',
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
/** For repeated checks, where the face must be closer to the middle. */
export const repeatedLiveness = classic(25)

/** The length in milliseconds of the video after the two classic checks. */
export const CLASSIC_VIDEO = 6000
