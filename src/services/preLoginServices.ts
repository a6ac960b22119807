import { done, type Refused } from './core/answer'
import type { Reading } from './core/bridge'
import { changes } from './core/changes'
import { publicService } from './core/defineService'
import { nonEmptyText, flag, nothing, or, record, type Read } from './core/read'
import { CrudService, innerAnswer, trimTexts } from './core/rest'
import { registryRecord } from './registration'

/** Declares a service that needs no sign-in. These services reply in English only. */
const inEnglish = <Name extends string, Data = void>(
  apiName: string,
  names: readonly Name[],
  read?: Read<Data>,
  reading?: Reading<Data>,
) => publicService(apiName, names, read, { fixed: { LanguageID: '1' }, ...reading })

/**
 * Whether the number has a wallet. The refusal code 0 means that it has none, and -2 that its holder may not sign
 * in.
 */
export const isValidNumber = inEnglish('isValidRudazaNumber', ['LanguageID', 'MSISDN'], nothing, {
  success: 'one',
})

/** Sends a five-digit code by SMS. Any reply is done, since its code doesn't tell whether the SMS was sent. */
export const SendVerificationCode = inEnglish(
  'SendRudazaVerificationCode',
  ['LanguageID', 'MSISDN'],
  nothing,
  { isFlat: true },
)
export const IsValidVerificationCode = inEnglish(
  'IsValidRudazaVerificationCode',
  ['LanguageID', 'MSISDN', 'VerificationCode'],
  nothing,
  { success: 'one' },
)

export const InitiateSetPIN = inEnglish('VQ_InitiateSetPIN', ['LanguageID', 'MSISDN'])
/** Sends a four-digit code by SMS if the identity is the holder's. `BirthDate` is "DD/MM/YYYY". */
export const InitiateSetPINWithValidation = publicService(
  'VQ_InitiateSetPIN_V1',
  ['BirthDate', 'IdValue', 'LangageID?', 'MSISDN'],
  undefined,
  { fixed: { LangageID: '1' } }, // the server's spelling
)
const confirmPin = inEnglish('VQ_ConfirmSetPIN', ['LanguageID', 'MSISDN', 'NewPIN', 'OTP'])
let lastSet = ''
/**
 * Sets a PIN, which uses up the code. A holder who cancels the sign-in that follows sends both once more: they are
 * done already.
 */
export const ConfirmSetPIN = changes([], async (...given: Parameters<typeof confirmPin>) => {
  const wanted = JSON.stringify(given[0])
  if (wanted === lastSet) return done(undefined)
  const answer = await confirmPin(...given)
  if (answer.outcome === 'done') lastSet = wanted
  return answer
})
/** Whether `ConfirmSetPIN` was refused for the code. Otherwise it was for the PIN, whatever the result code. */
export const isWrongCode = ({ code, message }: Refused) => code === -1 && message === 'Invalid OTP'

/** Whether a wallet with this identity exists. The reply may say so only when there is one. */
export const IsCustomerRegistered = inEnglish(
  'VQ_IsCustomerRegistered',
  ['LanguageID', 'IDType', 'IDValue', 'Nationality', 'MSISDN'],
  record({ IsRegistered: or(flag, false) }),
  { isFlat: true, mayBeEmpty: true },
)

/** The look-up in the civil registry for the classic registration, like `GetCSPDInfo`. */
export const GetCSPDataInfo = inEnglish(
  'VQ_CSPDDataInfo',
  ['BirthDate', 'DocID', 'LanguageID', 'MSISDN', 'NID'],
  or(registryRecord, null),
)

type Registration = Record<string, unknown>

/** The second envelope of the reply. Without its `succeeded`, the reference tells that the registration was stored. */
const stored: Read<unknown> = (data) => ({ succeeded: true, ...Object(data) })

export const RegisterKYC = changes([], (registration: Registration) =>
  innerAnswer(
    CrudService.Create('Registrations/Create', trimTexts(registration), stored),
    record({ referenceId: nonEmptyText }),
  ),
)
export const RegisterWallet = changes([], (registration: Registration) =>
  CrudService.Create('Registrations/RegisterWallet', registration),
)
