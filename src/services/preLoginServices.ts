import { refused, type Answer } from './core/answer'
import { changes } from './core/changes'
import { publicService } from './core/defineService'
import { anything, nonEmptyText, flag, or, record, type Read } from './core/read'
import { CrudService, innerAnswer } from './core/rest'
import { registryRecord } from './registration'

/** Declares a service that needs no sign-in. These services reply in English only. */
const inEnglish = <Name extends string, Data = void>(
  apiName: string,
  names: readonly Name[],
  read?: Read<Data>,
  isFlat?: boolean,
) => publicService(apiName, names, read, { fixed: { LanguageID: '1' }, isFlat })

const checkNumber = inEnglish('isValidRudazaNumber', ['LanguageID', 'MSISDN'])
/**
 * Whether the number has a wallet, which only the code 1 means. The refusal code 0 means that it has none, and -2
 * that its holder may not sign in.
 */
export async function isValidNumber(number: { MSISDN: string }): Promise<Answer> {
  const answer = await checkNumber(number)
  const isOther = answer.outcome === 'done' && answer.code !== 1
  return isOther ? refused(answer.message, answer.code) : answer
}

/** Sends a five-digit code by SMS. */
export const SendVerificationCode = inEnglish('SendRudazaVerificationCode', [
  'LanguageID',
  'MSISDN',
])
export const IsValidVerificationCode = inEnglish('IsValidRudazaVerificationCode', [
  'LanguageID',
  'MSISDN',
  'VerificationCode',
])

export const InitiateSetPIN = inEnglish('VQ_InitiateSetPIN', ['LanguageID', 'MSISDN'])
/** Sends a four-digit code by SMS if the identity is the holder's. `BirthDate` is "DD/MM/YYYY". */
export const InitiateSetPINWithValidation = publicService(
  'VQ_InitiateSetPIN_V1',
  ['BirthDate', 'IdValue', 'LangageID?', 'MSISDN'],
  undefined,
  { fixed: { LangageID: '1' } }, // the server's spelling
)
/** The refusal code -1 with "Invalid OTP" means that the code was wrong, not the PIN. */
export const ConfirmSetPIN = changes(
  [],
  inEnglish('VQ_ConfirmSetPIN', ['LanguageID', 'MSISDN', 'NewPIN', 'OTP']),
)

/** Whether a wallet with this identity exists. A reply without `IsRegistered` is unreadable. */
export const IsCustomerRegistered = inEnglish(
  'VQ_IsCustomerRegistered',
  ['LanguageID', 'IDType', 'IDValue', 'Nationality', 'MSISDN'],
  record({ IsRegistered: flag }),
  true,
)

/** The look-up in the civil registry for the classic registration, like `GetCSPDInfo`. */
export const GetCSPDataInfo = inEnglish(
  'VQ_CSPDDataInfo',
  ['BirthDate', 'DocID', 'LanguageID', 'MSISDN', 'NID'],
  or(registryRecord, null),
)

type Registration = Record<string, unknown>

export const RegisterKYC = changes([], (registration: Registration) =>
  innerAnswer(
    CrudService.Create('Registrations/Create', registration, anything),
    record({ referenceId: nonEmptyText }),
  ),
)
export const RegisterWallet = changes([], (registration: Registration) =>
  CrudService.Create('Registrations/RegisterWallet', registration),
)
