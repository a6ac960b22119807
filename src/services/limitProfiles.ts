import { changes, shows } from './core/changes'
import { privateService } from './core/defineService'
import {
  fils,
  number,
  or,
  record,
  rows,
  Unreadable,
  optionalText,
  type Read,
  type ReadBy,
} from './core/read'
import { lookupItem } from './lookups'

/** Why the holder wants a higher profile, and what the wallet is used for. */
export const GetLimitReasons = privateService(
  'VQ_GetLOOKUPS_LimitReasons',
  'TL',
  [],
  rows(lookupItem),
)
export const GetLimitActivities = privateService(
  'VQ_GetLOOKUPS_LimitActivities',
  'TL',
  [],
  rows(lookupItem),
)

const config = record({
  /** The highest profile has no upper bounds. */
  NoOfTrx: or(number, undefined),
  MonthlyMinAmount: fils,
  MonthlyMaxAmount: or(fils, undefined),
  /** What to know of the profile, in Arabic. */
  EXT2: optionalText,
  /** The same in English. */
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
)

/** A count or sum, which the server leaves out when there was nothing to add up. */
const sum =
  (read: Read<number>): Read<number> =>
  (value) =>
    value == null || value === '' ? 0 : read(value)

/** What the wallet has paid: how often, and how much this month. */
export const GetLimitProfilesAllAmountCount = shows(
  ['transactions'],
  privateService(
    'VQ_GetLimitProfilesAllAmountCount',
    'TL',
    [],
    record({ Dailycount: sum(number), Monthlyamount: sum(fils) }),
  ),
)

const documents = record({ Comment: optionalText, Data: rows(record({ Label: optionalText })) })

/** The papers that the operator wants to see, named in the language that is asked for. */
export const GetLimitProfilesDocuments = privateService(
  'VQ_GetLimitProfilesDocuments',
  'T',
  ['LanguageID'],
  documents,
  { isFlat: true, extras: { isLanguageID: false } },
)

/**
 * `RequestType` is "1" or "6" for a request with its reasons, "3" once the papers are sent, "2" or "5"
 * to keep the current profile, and "4" to take note of an answer.
 */
export const RequestToUpgradeLimit = changes(
  ['walletRecord'],
  privateService('VQ_RequestToUpgradeLimit', 'TL', [
    'ReasonId?',
    'ActivityId?',
    'Note?',
    'RequestType',
    'Documents?',
    'EXT1?',
    'EXT2?',
    'EXT3?',
  ]),
)
