// Live reload in development, and loading of `import()` chunks. The rest of `expo` is left out to keep
// the first page small.
import 'expo/src/async-require/setup'
import 'expo/src/async-require/index'
import type { ComponentType } from 'react'
import { AppRegistry } from 'react-native'
import { watchScreens } from '../focus/layers'
import './scrollEnd'
import './scrolling'

// Browsers turn key presses into clicks only for native controls. For elements with these roles it is done
// here: Enter opens a link, and the space bar selects a checkbox, a radio button, a tab or an option.
const keys: Record<string, string> = {
  link: 'Enter',
  checkbox: ' ',
  radio: ' ',
  tab: ' ',
  option: ' ',
}
const groups: Record<string, string> = { radio: 'radiogroup', tab: 'tablist', option: 'listbox' }
const steps: Record<string, number> = { ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1 }

/** Arrow keys focus the next choice and select it. In a list box they only focus: selecting would close it. */
function stepOn(event: KeyboardEvent, from: HTMLElement, role: string) {
  const group = from.closest<HTMLElement>(`[role=${groups[role]}]`)
  if (!group) return
  const isMirrored = /Left|Right/.test(event.key) && getComputedStyle(group).direction
  const by = steps[event.key]! * (isMirrored === 'rtl' ? -1 : 1)
  const all = [...group.querySelectorAll<HTMLElement>(`[role=${role}]`)]
  const choices = all.filter((choice) => choice.ariaDisabled !== 'true')
  const next = choices[(choices.indexOf(from) + by + choices.length) % choices.length]
  event.preventDefault()
  next?.focus()
  if (role !== 'option') next?.click()
}

document.addEventListener(
  'keydown',
  (event) => {
    const { key, repeat, target } = event
    if (!(target instanceof HTMLElement) || target.matches('a, input')) return
    const role = target.getAttribute('role') ?? ''
    if (key in steps && role in groups) return stepOn(event, target, role)
    if (key !== keys[role]) return
    // The space bar would also scroll the page.
    event.preventDefault()
    if (!repeat) target.click()
  },
  true,
)

// The on-screen keyboard shrinks the page, which may leave the focused field outside the visible part of
// a scroll view.
function showField() {
  const field = document.activeElement
  if (field?.matches('input, textarea')) field.scrollIntoView({ block: 'nearest' })
}
addEventListener('resize', showField)

// Safari lays the keyboard over the page instead, and moves the page up. So the client shrinks it here.
visualViewport?.addEventListener('resize', () => {
  const { height, scale } = visualViewport!
  const page = document.documentElement
  const isCovered = height * scale < page.clientHeight - 1
  if (!isCovered && !page.style.height) return
  page.style.height = isCovered ? `${height * scale}px` : ''
  scrollTo(0, 0)
  showField()
})

declare global {
  /** Defined in the page's HTML, so that it works when the client's files could not be loaded. */
  function offerRestart(): void
}

/** Draws the client once `ready` resolves. Until then the page shows the splash in its HTML. */
export const drawRoot = (App: ComponentType, ready: Promise<unknown>) =>
  void ready.then(
    () => {
      AppRegistry.registerComponent('Rudaza', () => App)
      const rootTag = document.getElementById('root') as never
      AppRegistry.runApplication('Rudaza', { rootTag, initialProps: {} })
      watchScreens()
    },
    () => offerRestart(),
  )
