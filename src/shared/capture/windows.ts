import { ScreenHeight, ScreenWidth } from '../screen'
import { radius } from '../theme'

/** The size of the square that must contain the face. */
export const PREVIEW_SIZE = ScreenWidth - 30

/** The shapes of the camera's window. Photos are cropped to it. */
export const windows = {
  card: {
    width: ScreenWidth - 40,
    height: 0.6 * ScreenWidth,
    inset: 0,
    borderRadius: radius.sheet,
  },
  face: {
    width: ScreenWidth - 75,
    height: Math.min(ScreenWidth + 47, 0.52 * ScreenHeight),
    inset: 0,
    borderRadius: radius.sheet,
  },
  /** The inset leaves room for a ring of dots. */
  circle: { width: PREVIEW_SIZE, height: PREVIEW_SIZE, inset: 12, borderRadius: PREVIEW_SIZE / 2 },
} as const

export type WindowName = keyof typeof windows
