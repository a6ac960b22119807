import { changes } from './core/changes'
import { privateService } from './core/defineService'
import { nothing } from './core/read'

const joining = { fixed: { AddCliqService: '1', IsCliqTCAgreed: '1' } }
const leaving = { fixed: { AddCliqService: '0', IsCliqTCAgreed: '0' } }
const requestParams = ['AddCliqService?', 'IsCliqTCAgreed?'] as const
const confirmParams = ['OTP', 'IsCliqTCAgreed?', 'AddCliqService?', 'LanguageID'] as const

/** Sends a four-digit code by SMS. Any reply is done, since its code doesn't tell whether the SMS was sent. */
export const VQ_CliqServiceRegisterSendOTP = privateService(
  'VQ_CliqServiceRegisterSendOTP',
  'TL',
  requestParams,
  nothing,
  { ...joining, isFlat: true },
)
export const VQ_CliqServiceRegister = changes(
  ['aliases', 'walletRecord'],
  privateService('VQ_CliqServiceRegister', 'T', confirmParams, undefined, {
    ...joining,
    success: 'one',
  }),
)

/** The same for leaving the service. */
export const VQ_CliqServiceUnRegisterSendOTP = privateService(
  'VQ_CliqServiceUnRegisterSendOTP',
  'TL',
  requestParams,
  nothing,
  { ...leaving, isFlat: true },
)
export const VQ_CliqServiceUnRegister = changes(
  ['aliases', 'walletRecord'],
  privateService('VQ_CliqServiceUnRegister', 'T', confirmParams, undefined, {
    ...leaving,
    success: 'one',
  }),
)

/**
 * Answers the server's question whether the wallet takes part in CliQ. `AddCliqService` is "1" to
 * join, which needs no code, and "0" to stay out.
 */
export const VQ_AgreeCliQService_Mobile = changes(
  ['aliases', 'walletRecord'],
  privateService(
    'VQ_AgreeCliQService_Mobile',
    'T',
    ['AddCliqService', 'IsCliqTCAgreed', 'OTP', 'LanguageID'],
    undefined,
    { success: 'one' },
  ),
)
