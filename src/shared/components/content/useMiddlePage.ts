import { useEffect, useEffectEvent } from 'react'
import type { Pages } from './pagesTypes'

/** In pages: within this distance a page counts as centred, though the row may still be moving slightly. */
const NEAR = 0.02
const STILL_MS = 150

/**
 * Reports the centred page, and undefined while the row is between two. It goes by
 * the offset: Android sends no event at the end of a jump, and browsers send it half a second late.
 */
export function useMiddlePage({ moves }: Pages, onMiddle: (page: number | undefined) => void) {
  const tell = useEffectEvent(onMiddle)
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined
    const stop = moves.add((offset) => {
      clearTimeout(timer)
      const page = Math.round(offset)
      if (Math.abs(offset - page) < NEAR) return tell(page)
      tell(undefined)
      // After a change of width the row may rest between two pages.
      timer = setTimeout(() => tell(page), STILL_MS)
    })
    return () => {
      clearTimeout(timer)
      stop()
    }
  }, [moves])
}
