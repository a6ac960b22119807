import { done, refused, type Answer } from './core/answer'
import { changes, shows } from './core/changes'
import { privateService, publicService } from './core/defineService'
import { nonEmptyText, record, rows, optionalText, type ReadBy } from './core/read'

export const walletAlias = record({
  /** "Alias" for a text; anything else is the mobile number. */
  AliasType: optionalText,
  Alias: nonEmptyText,
  /** "Yes" or "No" */
  IsDefault: optionalText,
})
export type WalletAlias = ReadBy<typeof walletAlias>

export const getWalletAliases = shows(
  ['aliases'],
  privateService('VQ_GetWalletAliases', 'TL', [], rows(walletAlias)),
)

/** Each has the server send a four-digit code by SMS, for the change of the same name. */
export const VQ_AliasAdd_SendOTP = privateService('VQ_AliasAdd_SendOTP', 'TL')
export const VQ_AliasChange_SendOTP = privateService('VQ_AliasChange_SendOTP', 'TL')
export const VQ_AliasChangeDefault_SendOTP = privateService('VQ_AliasChangeDefault_SendOTP', 'TL')
export const VQ_AliasTerminate_SendOTP = privateService('VQ_AliasTerminate_SendOTP', 'TL')
export const VQ_SetCliqDefaultAccount_SendOTP = privateService(
  'VQ_SetCliqDefaultAccount_SendOTP',
  'TL',
)

/** The server says 0 for a free alias, and anything else for one that can't be had. */
async function freeOf(call: Promise<Answer>): Promise<Answer> {
  const answer = await call
  if (answer.outcome === 'unknown') return answer
  return answer.code === 0 ? done(undefined, answer.message) : refused(answer.message, answer.code)
}

const names = ['Alias', 'MSISDN', 'LanguageID'] as const
type Wanted = { Alias: string; MSISDN: string }
const askAsHolder = privateService('VQ_IsAliasUsed', '', names)
const askBefore = publicService('VQ_IsAliasUsed', ['LanguageID', 'MSISDN', 'Alias'])

/** Done: nobody has the alias. Refused: it can't be had, and the message says why. */
export const VQ_IsAliasUsed = (wanted: Wanted) => freeOf(askAsHolder(wanted))
/** The same for somebody who has no wallet yet. */
export const isAliasUsed = (wanted: Wanted) => freeOf(askBefore(wanted))

export const AddAlias = changes(
  ['aliases'],
  privateService('VQ_AliasAdd', 'T', ['Alias', 'OTP', 'LanguageID']),
)
export const ChangeAlias = changes(
  ['aliases'],
  privateService('VQ_AliasChange', 'TL', ['Alias_New', 'Alias_Old', 'OTP']),
)
/** Money that is sent to the holder's number is announced under this alias. */
export const VQ_SetAliasAsDefaultNotification = changes(
  ['aliases'],
  privateService('VQ_SetAliasAsDefaultNotification', 'TL', ['Alias', 'OTP']),
)
export const VQ_AliasTerminate = changes(
  ['aliases'],
  privateService('VQ_AliasTerminate', 'TL', ['Alias', 'OTP']),
)
/** What others send through CliQ arrives in this wallet, not at a bank of the holder's. */
export const SetCliqDefaultAccount = changes(
  ['aliases'],
  privateService('VQ_SetCliqDefaultAccount', 'TLN', ['OTP']),
)
