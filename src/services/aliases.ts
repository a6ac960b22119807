import { done, refused, type Answer } from './core/answer'
import { changes, shows } from './core/changes'
import { privateService, publicService } from './core/defineService'
import { nonEmptyText, nothing, optionalText, record, rows, type ReadBy } from './core/read'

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
  privateService('VQ_GetWalletAliases', 'TL', [], rows(walletAlias), { success: 'list' }),
)

/** Any reply is done, since its code doesn't tell whether the SMS was sent. */
const codeBySms = (apiName: string) => privateService(apiName, 'TL', [], nothing, { isFlat: true })

/** Each of these sends a four-digit SMS code for the change of the same name. */
export const VQ_AliasAdd_SendOTP = codeBySms('VQ_AliasAdd_SendOTP')
export const VQ_AliasChange_SendOTP = codeBySms('VQ_AliasChange_SendOTP')
export const VQ_AliasChangeDefault_SendOTP = codeBySms('VQ_AliasChangeDefault_SendOTP')
export const VQ_AliasTerminate_SendOTP = codeBySms('VQ_AliasTerminate_SendOTP')
export const VQ_SetCliqDefaultAccount_SendOTP = codeBySms('VQ_SetCliqDefaultAccount_SendOTP')

/**
 * The service returns the code 0 for an available alias, and any other code for one that is not
 * available.
 */
async function toAvailability(call: Promise<Answer>): Promise<Answer> {
  const answer = await call
  if (answer.outcome === 'unknown') return answer
  return answer.code === 0 ? done(undefined, answer.message) : refused(answer.message, answer.code)
}

const names = ['Alias', 'MSISDN', 'LanguageID'] as const
type Wanted = { Alias: string; MSISDN: string }
const checkAsHolder = privateService('VQ_IsAliasUsed', '', names)
const checkBeforeSignIn = publicService('VQ_IsAliasUsed', ['LanguageID', 'MSISDN', 'Alias'])

/** Done when the alias is available. Otherwise refused, with the reason. */
export const VQ_IsAliasUsed = (wanted: Wanted) => toAvailability(checkAsHolder(wanted))
/** The same for an applicant without a wallet. */
export const isAliasUsed = (wanted: Wanted) => toAvailability(checkBeforeSignIn(wanted))

export const AddAlias = changes(
  ['aliases'],
  privateService('VQ_AliasAdd', 'T', ['Alias', 'OTP', 'LanguageID'], undefined, { success: 'one' }),
)
export const ChangeAlias = changes(
  ['aliases'],
  privateService('VQ_AliasChange', 'TL', ['Alias_New', 'Alias_Old', 'OTP'], undefined, {
    success: 'one',
  }),
)
/**
 * Makes an alias the default. Notifications about money that is sent to the holder's number then show
 * this alias.
 */
export const VQ_SetAliasAsDefaultNotification = changes(
  ['aliases'],
  privateService('VQ_SetAliasAsDefaultNotification', 'TL', ['Alias', 'OTP'], undefined, {
    success: 'one',
  }),
)
export const VQ_AliasTerminate = changes(
  ['aliases'],
  privateService('VQ_AliasTerminate', 'TL', ['Alias', 'OTP'], undefined, { success: 'one' }),
)
/**
 * Makes this wallet the default account for CliQ transfers, instead of a bank account of the
 * holder.
 */
export const SetCliqDefaultAccount = changes(
  ['aliases'],
  privateService('VQ_SetCliqDefaultAccount', 'TLN', ['OTP'], undefined, { success: 'one' }),
)
