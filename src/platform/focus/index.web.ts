import { giveFocus } from './layers'
import type { Focus } from './types'

export const focus: Focus = {
  give: (target) => giveFocus(target as HTMLElement),
  opensKeyboard: () => matchMedia('(pointer: coarse)').matches,
}
