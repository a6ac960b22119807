import { useState } from 'react'

/** Keeps a pop-up mounted until its closing animation ends. Give `onArrive` to the part with the longest animation. */
export function usePresence(visible: boolean) {
  const [isDrawn, setDrawn] = useState(visible)
  if (visible && !isDrawn) setDrawn(true)
  return { isDrawn, onArrive: () => setDrawn(visible) }
}
