import { changes } from './core/changes'
import { publicService } from './core/defineService'
import { anything, nonEmptyText, flag, or, record, type Read } from './core/read'
import { CrudService, innerAnswer } from './core/rest'
import { registryRecord } from './registration'

/** What a phone may ask before a holder has signed in. These services answer in English only. */
const inEnglish = <Name extends string, Data = void>(
  apiName: string,
  names: readonly Name[],
  read?: Read<Data>,
  isFlat?: boolean,
) => publicService(apiName, names, read, { fixed: { LanguageID: '1' }, isFlat })

/** Refused with 0: there is no wallet for this number. With -2: its holder may not sign in. */
export const isValidNumber = inEnglish('isValidRudazaNumber', ['LanguageID', 'MSISDN'])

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
/** Sends a four-digit code when the identity is the holder's. `BirthDate` is "DD/MM/YYYY". */
export const InitiateSetPINWithValidation = publicService(
  'VQ_InitiateSetPIN_V1',
  ['BirthDate', 'IdValue', 'LangageID?', 'MSISDN'],
  undefined,
  { fixed: { LangageID: '1' } }, // the server's spelling
)
/** Refused with -1 and "Invalid OTP": the code was wrong, not the PIN. */
export const ConfirmSetPIN = changes(
  [],
  inEnglish('VQ_ConfirmSetPIN', ['LanguageID', 'MSISDN', 'NewPIN', 'OTP']),
)

/** Whether the holder of a wallet has this identity already. A reply that doesn't say so is none. */
export const IsCustomerRegistered = inEnglish(
  'VQ_IsCustomerRegistered',
  ['LanguageID', 'IDType', 'IDValue', 'Nationality', 'MSISDN'],
  record({ IsRegistered: flag }),
  true,
)

/** The same question to the civil registry as `GetCSPDInfo`, from the earlier registration. */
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
