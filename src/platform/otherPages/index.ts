import { inTurn } from '../../utils/inTurn'
import type { OtherPages } from './types'

/** A phone has no others. */
export const otherPages: OtherPages = {
  tellHolder() {},
  onHolder() {},
  tellLanguage() {},
  onLanguage() {},
  inTurn,
}
