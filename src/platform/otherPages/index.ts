import { inTurn } from '../../utils/inTurn'
import type { OtherPages } from './types'

/** On a phone the client runs only once. */
export const otherPages: OtherPages = {
  tellHolder() {},
  onHolder() {},
  tellLanguage() {},
  onLanguage() {},
  inTurn,
}
