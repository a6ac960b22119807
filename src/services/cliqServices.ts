import { privateService } from './core/defineService'

/**
 * Settles whether the wallet takes part in CliQ. `AddCliqService` is "1" to join, "0" to stay out.
 */
export const VQ_AgreeCliQService_Mobile = privateService('VQ_AgreeCliQService_Mobile', 'T', [
  'AddCliqService',
  'IsCliqTCAgreed',
  'OTP',
  'LanguageID',
])
