import type { Bounds, Face, Size } from '../pictures/types'

/** The part of a frame that is visible in a view which the frame covers, and the scale it is drawn at. */
export function partShown(frame: Size, view: Size) {
  const scale = Math.max(view.width / frame.width, view.height / frame.height)
  const size = { width: view.width / scale, height: view.height / scale }
  const origin = { x: (frame.width - size.width) / 2, y: (frame.height - size.height) / 2 }
  return { scale, part: { origin, size } satisfies Bounds }
}

/** Converts a face's position from the frame to the view. The front camera's view is mirrored. */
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
