// In a wide window the client is a column. The mouse's wheel scrolls it beside the column too.
addEventListener(
  'wheel',
  ({ target, clientY, deltaY }) => {
    if (target !== document.documentElement) return
    const { left, width } = document.body.getBoundingClientRect()
    let element = document.elementFromPoint(left + width / 2, clientY)
    while (element && !/auto|scroll/.test(getComputedStyle(element).overflowY))
      element = element.parentElement
    if (element) element.scrollTop += deltaY
  },
  { passive: true },
)

export {}
