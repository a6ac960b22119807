import { ScreenHeight, ScreenWidth } from '../../shared/screen'
import { radius } from '../../shared/theme'

/** The square in which a face has to be. */
export const PREVIEW_SIZE = ScreenWidth - 30

/** What a camera is looked through. Its photos show what the window shows. */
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
  /** A ring of dots runs around it. */
  circle: { width: PREVIEW_SIZE, height: PREVIEW_SIZE, inset: 12, borderRadius: PREVIEW_SIZE / 2 },
} as const

export type WindowName = keyof typeof windows
