import type { Direction } from './types'

export const direction: Direction = {
  set(dir, language) {
    document.documentElement.dir = dir
    document.documentElement.lang = language
  },
}
