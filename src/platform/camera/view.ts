import type { Bounds, Face, Size } from '../pictures/types'

/** The part of a frame that its view shows, which it fills, and how much larger it is drawn there. */
export function partShown(frame: Size, view: Size) {
  const scale = Math.max(view.width / frame.width, view.height / frame.height)
  const size = { width: view.width / scale, height: view.height / scale }
  const origin = { x: (frame.width - size.width) / 2, y: (frame.height - size.height) / 2 }
  return { scale, part: { origin, size } satisfies Bounds }
}

/** A face of a frame where the view shows it. The front camera shows people as a mirror does. */
export function toView(face: Face, part: Bounds, scale: number, isMirrored: boolean): Face {
  const { origin, size } = face.bounds
  const x = origin.x - part.origin.x
  return {
    ...face,
    bounds: {
      origin: {
        x: (isMirrored ? part.size.width - x - size.width : x) * scale,
        y: (origin.y - part.origin.y) * scale,
      },
      size: { width: size.width * scale, height: size.height * scale },
    },
  }
}
