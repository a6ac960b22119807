import type { OtherPages } from './types'

/** A phone has no others. */
export const otherPages: OtherPages = {
  tellHolder() {},
  onHolder() {},
  inTurn: (_, work) => work(),
}
