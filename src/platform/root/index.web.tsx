// Live reload while developing, and the parts of the build that come by `import()`. The rest of the
// package stays out.
import 'expo/src/async-require/setup'
import 'expo/src/async-require/index'
import type { ComponentType } from 'react'
import { AppRegistry } from 'react-native'

// The browser presses real buttons by key, and nothing else: a link opens with Enter; boxes, choices
// and tabs change with the space bar.
const keys: Record<string, string> = {
  link: 'Enter',
  checkbox: ' ',
  radio: ' ',
  tab: ' ',
  option: ' ',
}
const groups: Record<string, string> = { radio: 'radiogroup', tab: 'tablist', option: 'listbox' }
const steps: Record<string, number> = { ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1 }

/** Arrows lead from one choice to the next, and choose it unless that would close the list. */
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

// The keyboard makes the page shorter, and parts of it that scroll would leave the field in use below it.
addEventListener('resize', () => {
  const field = document.activeElement
  if (field?.matches('input, textarea')) field.scrollIntoView({ block: 'nearest' })
})

declare global {
  /** Of the page itself: it needs none of the client's files, which may be what is missing. */
  function offerRestart(): void
}

/** Until the client is drawn, the page shows what its HTML holds. */
export const drawRoot = (App: ComponentType, ready: Promise<unknown>) =>
  void ready.then(
    () => {
      AppRegistry.registerComponent('Rudaza', () => App)
      const rootTag = document.getElementById('root') as never
      AppRegistry.runApplication('Rudaza', { rootTag, initialProps: {} })
    },
    () => offerRestart(),
  )
