import type { MWResponse } from './bridge'
import { CrudService } from './CrudService'
import { publicService } from './defineService'

// What a phone may ask before anybody is signed in. These services always answer in English.
const english = { LanguageID: '1' }

type Wallet = { MSISDN: string }

/** 1: a registered wallet, 0: none for this number, -2: it may not sign in. */
export const isValidNumber = publicService<Wallet>('isValidRudazaNumber', english)

/** Sends a five-digit code by SMS. */
export const SendVerificationCode = publicService<Wallet>('SendRudazaVerificationCode', english)
export const IsValidVerificationCode = publicService<Wallet & { VerificationCode: string }>(
  'IsValidRudazaVerificationCode',
  english,
)

export const InitiateSetPIN = publicService<Wallet>('VQ_InitiateSetPIN', english)
/** Sends a four-digit code when the identity is the holder's. `BirthDate` is "DD/MM/YYYY". */
export const InitiateSetPINWithValidation = publicService<
  Wallet & { BirthDate: string; IdValue: string }
>('VQ_InitiateSetPIN_V1', { BirthDate: '', IdValue: '', LangageID: '1' }) // the server's spelling
/** -1 with "Invalid OTP": the code was wrong, not the PIN. */
export const ConfirmSetPIN = publicService<Wallet & { NewPIN: string; OTP: string }>(
  'VQ_ConfirmSetPIN',
  english,
)

type Identity = Wallet & {
  IDType: string
  IDValue: string
  Nationality: string
  LanguageID?: string
}
/** Whether somebody already holds a wallet with this identity. */
export const IsCustomerRegistered = publicService<Identity>('VQ_IsCustomerRegistered', english) as (
  identity: Identity,
) => Promise<(MWResponse & { IsRegistered?: boolean }) | null>

/** The civil registry's record of a person; -2: the registry can't be reached. */
export const GetCSPDataInfo = publicService<
  Wallet & { BirthDate: string; DocID: string; NID: string },
  Record<string, string>
>('VQ_CSPDDataInfo', { BirthDate: '', DocID: '', ...english, MSISDN: '' })

const nothing = () => undefined

type Registration = Record<string, unknown>
export const RegisterKYC = (registration: Registration) =>
  CrudService.Create<{ succeeded: boolean; data: { referenceId: string } }>(
    'Registrations/Create',
    registration,
  ).catch(nothing)
export const RegisterWallet = (registration: Registration) =>
  CrudService.Create('Registrations/RegisterWallet', registration).catch(nothing)
