import { useLayoutEffect, useRef, useState } from 'react'

/** What a text takes to be drawn small enough for its line, and how much smaller that is. */
export function useFit(text: string) {
  const ref = useRef<HTMLElement>(null)
  const [measured, setMeasured] = useState({ text, scale: 1 })
  useLayoutEffect(() => {
    const { clientWidth = 0, scrollWidth = 0 } = ref.current ?? {}
    const scale = clientWidth && scrollWidth > clientWidth ? clientWidth / scrollWidth : 1
    setMeasured((before) =>
      before.text === text && before.scale === scale ? before : { text, scale },
    )
  }, [text])
  return { scale: measured.text === text ? measured.scale : 1, fit: { ref } }
}
