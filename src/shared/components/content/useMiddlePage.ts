import { useEffect, useEffectEvent } from 'react'
import type { Pages } from './pagesTypes'

/** A page this close to the centre counts as centred, as a fraction of a page's width. */
const NEAR = 0.02
const STILL_MS = 150

/**
 * Reports the centred page, or undefined while the row is between two pages. The page is derived from the
 * scroll offset: at the end of a programmatic scroll Android sends no event, and browsers send it half a
 * second late.
 */
export function useMiddlePage({ moves }: Pages, onMiddle: (page: number | undefined) => void) {
  const report = useEffectEvent(onMiddle)
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined
    const stop = moves.add((offset) => {
      clearTimeout(timer)
      const page = Math.round(offset)
      if (Math.abs(offset - page) < NEAR) return report(page)
      report(undefined)
      // After a change of width the row may rest between two pages.
      timer = setTimeout(() => report(page), STILL_MS)
    })
    return () => {
      clearTimeout(timer)
      stop()
    }
  }, [moves])
}
