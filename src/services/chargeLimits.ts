import {
  or,
  record,
  rows,
  someLists,
  optionalText,
  optionalBothLanguages,
  type ReadBy,
} from './core/read'
import { CrudService } from './core/rest'

const item = record({
  title: optionalBothLanguages,
  desc: optionalBothLanguages,
  hint: optionalBothLanguages,
  amount: optionalText,
  /** "Per Transaction", "Per Day" or "Per Month" */
  limits: optionalText,
  /** "Charges" for a charge. */
  type: optionalText,
  /** Any value but the number 0 hides the row. */
  isDeleted: (value) => value !== 0,
})
export type ChargeLimitItem = ReadBy<typeof item>

const items = rows(item)
const ofProfile = or(
  someLists({ localTransaction: items, internationalTransaction: items, charges: items }),
  { localTransaction: [], internationalTransaction: [], charges: [] },
)
/** The limits and charges of each limit profile: `first` belongs to the level "1". */
const table = record({ first: ofProfile, second: ofProfile, third: ofProfile, fourth: ofProfile })

export const ChangeAndLimits = () => CrudService.GetV2('ChargeLimits/GetNew', table)
