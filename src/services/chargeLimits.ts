import { or, number, record, rows, word, words, type ReadBy } from './core/read'
import { CrudService } from './core/rest'

const item = record({
  title: words,
  desc: words,
  hint: words,
  amount: word,
  /** "Per Transaction", "Per Day" or "Per Month" */
  limits: word,
  /** "Charges" for a charge. */
  type: word,
  /** Only rows with 0 are shown. */
  isDeleted: or(number, 0),
})
export type ChargeLimitItem = ReadBy<typeof item>

const items = rows(item)
const ofProfile = or(
  record({ localTransaction: items, internationalTransaction: items, charges: items }),
  { localTransaction: [], internationalTransaction: [], charges: [] },
)
/** What each limit profile may pay and is charged, by its level: "1" is the first. */
const table = record({ first: ofProfile, second: ofProfile, third: ofProfile, fourth: ofProfile })

export const ChangeAndLimits = () => CrudService.GetV2('ChargeLimits/GetNew', table)
