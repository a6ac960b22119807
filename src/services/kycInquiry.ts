import { codeOf } from '../utils/codeOf'
import { privateService } from './defineService'

/** One field of the holder's record. `RequiresUpdate` "1": the holder must update it. */
export type KycField = { FeildName: string; Value: string; RequiresUpdate: string }
export type RequiredFieldsKYC = {
  FieldDate: KycField[]
  RequestNum: string
  ContractStatus: string
  /** "1": the images of the ID are required. */
  RequiresID: string
}

/** "1=>NormalInquiry" or "2=>PreviousAnswers" */
type KycInquiry = { InquiryType: string }

const inquiry = (method: string) => {
  const call = privateService<KycInquiry, RequiredFieldsKYC>(
    'VQ_GetRequiredFeildsKYC',
    'TL',
    {},
    method,
  )
  return ({ InquiryType }: KycInquiry) => call({ InquiryType: codeOf(InquiryType) })
}

/** Which fields of the holder's record must be updated, as the store keeps them. */
export const inquireWalletInfo = inquiry('POST')
/** The same for screens that keep the answer to themselves. */
export const FetchWalletInfo_New = inquiry('post')
