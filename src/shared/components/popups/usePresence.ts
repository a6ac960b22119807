import { useState } from 'react'

/** Keeps a pop-up drawn until it has left; `onArrive` is for the part that moves the longest. */
export function usePresence(visible: boolean) {
  const [isDrawn, setDrawn] = useState(visible)
  if (visible && !isDrawn) setDrawn(true)
  return { isDrawn, onArrive: () => setDrawn(visible) }
}
