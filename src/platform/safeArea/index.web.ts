import { Fragment } from 'react'

const SIDES = ['top', 'right', 'bottom', 'left'] as const

/** Measures an element, since browsers offer the safe area's insets only in CSS. */
function measure() {
  const probe = document.createElement('div')
  probe.style.padding = SIDES.map((side) => `env(safe-area-inset-${side}, 0px)`).join(' ')
  document.documentElement.append(probe)
  const style = getComputedStyle(probe)
  const [top, right, bottom, left] = SIDES.map(
    (side) => parseFloat(style.getPropertyValue(`padding-${side}`)) || 0,
  ) as [number, number, number, number]
  probe.remove()
  return { top, right, bottom, left }
}

const insets = measure()

export const SafeAreaProvider = Fragment
export const useSafeAreaInsets = () => insets
