import { useLayoutEffect, useRef, useState } from 'react'

/** How wide an element is for each pixel that its text takes. */
function roomIn(element: HTMLElement) {
  const content = document.createRange()
  content.selectNodeContents(element)
  return element.getBoundingClientRect().width / content.getBoundingClientRect().width
}

/** What a text takes to be drawn small enough for its line, and how large and how much smaller that is. */
export function useFit(text: string, fontSize: number) {
  const ref = useRef<HTMLElement>(null)
  const [measured, setMeasured] = useState({ text, scale: 1 })
  useLayoutEffect(() => {
    const element = ref.current
    if (!element) return
    const measure = () => {
      const room = roomIn(element)
      setMeasured((before) => {
        const drawn = before.text === text ? before.scale : 1
        // Rounded sizes leave a little room, which is none to grow into.
        const isRight = !Number.isFinite(room) || !room || (room > 0.999 && room < 1.02)
        // Letters don't narrow evenly with their size: a little less than measured is sure to fit.
        const scale = isRight ? drawn : Math.min(1, drawn * room * 0.99)
        return before.text === text && before.scale === scale ? before : { text, scale }
      })
    }
    measure()
    // What stands beside it may take more room later.
    const watch = new ResizeObserver(measure)
    watch.observe(element)
    return () => watch.disconnect()
  }, [text])
  const scale = measured.text === text ? measured.scale : 1
  // Rounded down, so that the last letter is not cut.
  return { fontSize: Math.floor(fontSize * scale * 10) / 10, scale, fit: { ref } }
}
