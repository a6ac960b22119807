import { privateService } from './defineService'
import { languageID } from './core/languageID'

type CliqAnswer = {
  /** "1" to join, "0" to stay out. */
  AddCliqService: string
  IsCliqTCAgreed: string
  OTP: string
  LanguageID: string
}

const agree = privateService<CliqAnswer>('VQ_AgreeCliQService_Mobile', 'T')

/** Settles whether the wallet takes part in CliQ. */
export const VQ_AgreeCliQService_Mobile = (answer: Omit<CliqAnswer, 'LanguageID'>) =>
  agree({ ...answer, LanguageID: languageID() })
