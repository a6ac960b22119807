import { codeOf } from '../utils/codeOf'
import { changes, shows } from './core/changes'
import { privateService } from './core/defineService'
import {
  nonEmptyText,
  record,
  rows,
  Unreadable,
  optionalText,
  type Read,
  type ReadBy,
} from './core/read'
import { CrudService } from './core/rest'

/** One field of the holder's record. */
const kycField = record({
  FeildName: nonEmptyText,
  Value: optionalText,
  /** "1": the holder must update it. */
  RequiresUpdate: optionalText,
})
export type KycField = ReadBy<typeof kycField>

const inquired = record({
  FieldDate: rows(kycField),
  RequestNum: optionalText,
  /** "0", "4", "5", "6", "10": out of date; "3", "7": an update is under review. */
  ContractStatus: optionalText,
  /** "1": the images of the ID are required. */
  RequiresID: optionalText,
})
export type RequiredFieldsKYC = ReadBy<typeof inquired>

/** Who asks for the state of the record alone gets an answer without fields, too. */
export const requiredFields: Read<RequiredFieldsKYC> = (data) => {
  const reply = inquired(data)
  if (!reply.FieldDate.length && !reply.ContractStatus) throw new Unreadable('no record')
  return reply
}

/** The field of a name, or the first whose name has it in it: the classic pages know some by half of theirs. */
export function getWalletFieldByName(fields: readonly KycField[], name: string): Partial<KycField> {
  const wanted = name.toLowerCase()
  const nameOf = ({ FeildName }: KycField) => FeildName.toLowerCase()
  return (
    fields.find((field) => nameOf(field) === wanted) ??
    fields.find((field) => nameOf(field).includes(wanted)) ??
    {}
  )
}

/** "1=>NormalInquiry" or "2=>PreviousAnswers" */
export type KycInquiry = { InquiryType: string }

const inquiry = (method: string) => {
  const ask = privateService('VQ_GetRequiredFeildsKYC', 'TL', ['InquiryType'], requiredFields, {
    method,
  })
  return shows(['walletRecord'], ({ InquiryType }: KycInquiry) =>
    ask({ InquiryType: codeOf(InquiryType) }),
  )
}

/** Which fields of the holder's record must be updated, as the store keeps them. */
export const inquireWalletInfo = inquiry('POST')
/** The same for screens that keep the answer to themselves. */
export const FetchWalletInfo_New = inquiry('post')

/** Sends the holder's record as it is now. Somebody looks at it before it counts. */
export const UpdateKYCSaveRequest = changes(['walletRecord'], (record: Record<string, string>) =>
  CrudService.Create('UpdateKyc/Create/v2', record),
)
