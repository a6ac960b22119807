import { useLayoutEffect, useRef, useState } from 'react'

/** The element's width divided by the width of its text. */
function roomIn(element: HTMLElement) {
  const content = document.createRange()
  content.selectNodeContents(element)
  return element.getBoundingClientRect().width / content.getBoundingClientRect().width
}

/**
 * Shrinks a text to fit its line: the props that the text needs, its font size and the scale. At the least scale
 * a text that is still too long is cut.
 */
export function useFit(text: string, fontSize: number, least = 0) {
  const ref = useRef<HTMLElement>(null)
  const [measured, setMeasured] = useState({ text, scale: 1 })
  useLayoutEffect(() => {
    const element = ref.current
    if (!element) return
    const measure = () => {
      const room = roomIn(element)
      setMeasured((before) => {
        const drawn = before.text === text ? before.scale : 1
        // Rounding leaves a little space; the text must not grow to fill it.
        const isRight = !Number.isFinite(room) || !room || (room > 0.999 && room < 1.02)
        const scale = isRight ? drawn : Math.min(1, Math.max(least, drawn * room * 0.99))
        return before.text === text && before.scale === scale ? before : { text, scale }
      })
    }
    measure()
    // A neighbour may need more space later, so measure again.
    const watch = new ResizeObserver(measure)
    watch.observe(element)
    return () => watch.disconnect()
  }, [text, least])
  const scale = measured.text === text ? measured.scale : 1
  // Letter widths don't scale exactly with the font size. Cut by a pixel, an amount would lose a digit.
  useLayoutEffect(() => {
    const room = ref.current ? roomIn(ref.current) : 1
    if (room > 0 && room <= 0.999 && scale > least)
      setMeasured({ text, scale: Math.max(least, scale * room * 0.99) })
  }, [text, scale, least])
  // Rounded down, so that the last letter is not cut.
  return { fontSize: Math.floor(fontSize * scale * 10) / 10, scale, fit: { ref } }
}
