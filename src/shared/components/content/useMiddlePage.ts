import { useEffect, useEffectEvent } from 'react'
import type { Pages } from './pagesTypes'

/** In pages: closer than this a page stands in the middle, though the row may still creep. */
const NEAR = 0.02
const STILL_MS = 150

/**
 * Tells which page has come to the middle, and undefined while the row is between two. It goes by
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
      // A row whose width has changed may stop beside its pages.
      timer = setTimeout(() => tell(page), STILL_MS)
    })
    return () => {
      clearTimeout(timer)
      stop()
    }
  }, [moves])
}
