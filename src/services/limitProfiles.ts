import { ifCodeOne } from './core/answer'
import { changes, shows } from './core/changes'
import { privateService } from './core/defineService'
import {
  fils,
  number,
  or,
  record,
  required,
  rows,
  Unreadable,
  optionalText,
  type Read,
  type ReadBy,
} from './core/read'
import { lookupItems } from './lookups'

/** The reasons for an upgrade and the uses of the wallet to choose from. */
export const GetLimitReasons = privateService('VQ_GetLOOKUPS_LimitReasons', 'TL', [], lookupItems, {
  success: 'data',
})
export const GetLimitActivities = privateService(
  'VQ_GetLOOKUPS_LimitActivities',
  'TL',
  [],
  lookupItems,
  { success: 'data' },
)

/** A count or a sum. The server omits it when it is 0. */
const sum =
  (read: Read<number>): Read<number> =>
  (value) =>
    value == null || value === '' ? 0 : read(value)

const config = record({
  /** The highest profile has no upper bounds. */
  NoOfTrx: or(number, undefined),
  MonthlyMinAmount: sum(fils),
  MonthlyMaxAmount: or(fils, undefined),
  /** Notes on the profile, in Arabic. */
  EXT2: optionalText,
  /** Notes on the profile, in English. */
  EXT3: optionalText,
})
export type LimitProfileConfig = ReadBy<typeof config>

const twoProfiles: Read<{ current: LimitProfileConfig; next?: LimitProfileConfig }> = (value) => {
  if (!Array.isArray(value)) throw new Unreadable('no list')
  return { current: config(value[0]), next: or(config, undefined)(value[1]) }
}

export type LimitProfiles = ReadBy<typeof twoProfiles>

/** The holder's profile and the one above it, if there is one. */
export const GetLimitProfilesConfig = privateService(
  'VQ_GetLimitProfilesConfig',
  'TL',
  [],
  twoProfiles,
  { success: 'data' },
)

/** The number of payments today, and the amount paid this month. */
export const GetLimitProfilesAllAmountCount = shows(
  ['transactions'],
  privateService(
    'VQ_GetLimitProfilesAllAmountCount',
    'TL',
    [],
    record({ Dailycount: sum(number), Monthlyamount: sum(fils) }),
    { success: 'data' },
  ),
)

const documents = record({
  Comment: optionalText,
  // A missing list doesn't mean that no document is needed.
  Data: required(rows(record({ Label: optionalText }))),
})

/** The documents that the operator requires, named in the requested language. */
export const GetLimitProfilesDocuments = privateService(
  'VQ_GetLimitProfilesDocuments',
  'T',
  ['LanguageID'],
  documents,
  { isFlat: true, extras: { isLanguageID: false } },
)

const request = privateService('VQ_RequestToUpgradeLimit', 'TL', [
  'ReasonId?',
  'ActivityId?',
  'Note?',
  'RequestType',
  'Documents?',
  'EXT1?',
  'EXT2?',
  'EXT3?',
])
/**
 * `RequestType` is "1" or "6" for a request with its reasons, "2" or "5" to keep the current profile,
 * and "4" to confirm that an answer was read.
 */
export const RequestToUpgradeLimit = changes(['walletRecord'], request)
/** Sends the addresses of the uploaded documents. */
export const SendLimitDocuments = changes(
  ['walletRecord'],
  async (given: { Documents: string; Note: string }) =>
    ifCodeOne(await request({ ...given, RequestType: '3' })),
)
