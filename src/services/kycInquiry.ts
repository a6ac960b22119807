import { codeOf } from '../utils/codeOf'
import { changes, shows } from './core/changes'
import { privateService } from './core/defineService'
import {
  flagCode,
  nonEmptyText,
  record,
  rows,
  Unreadable,
  optionalText,
  type Read,
  type ReadBy,
} from './core/read'
import { CrudService, trimTexts } from './core/rest'

/** One field of the holder's record. */
const kycField = record({
  FeildName: nonEmptyText,
  Value: optionalText,
  /** "1": the holder must update this field. */
  RequiresUpdate: optionalText,
})
export type KycField = ReadBy<typeof kycField>

const kycReply = record({
  FieldDate: rows(kycField),
  RequestNum: optionalText,
  /** "0", "4", "5", "6", "10": out of date; "3", "7": an update is under review. */
  ContractStatus: optionalText,
  /** "1": the images of the ID are required. */
  RequiresID: flagCode,
})
export type RequiredFieldsKYC = ReadBy<typeof kycReply>

/** A reply without fields is valid too, if it has the status of the record. */
export const requiredFields: Read<RequiredFieldsKYC> = (data) => {
  const reply = kycReply(data)
  if (!reply.FieldDate.length && !reply.ContractStatus) throw new Unreadable('no record')
  return reply
}

/** The first field whose name contains the given one, in any case: the classic names are shorter. */
export const getWalletFieldByName = (
  fields: readonly KycField[],
  name: string,
): Partial<KycField> =>
  fields.find(({ FeildName }) => FeildName.toLowerCase().includes(name.toLowerCase())) ?? {}

/** "1=>NormalInquiry" or "2=>PreviousAnswers" */
export type KycInquiry = { InquiryType: string }

const inquiry = (options: { method: string; success?: 'one' }) => {
  const ask = privateService(
    'VQ_GetRequiredFeildsKYC',
    'TL',
    ['InquiryType'],
    requiredFields,
    options,
  )
  return shows(['walletRecord'], ({ InquiryType }: KycInquiry) =>
    ask({ InquiryType: codeOf(InquiryType) }),
  )
}

/** The fields of the holder's data that must be updated, for the store and the classic pages. */
export const inquireWalletInfo = inquiry({ method: 'POST' })
/** The same for all other pages. */
export const FetchWalletInfo_New = inquiry({ method: 'post', success: 'one' })

/** Submits the holder's data. The operator reviews it before it takes effect. */
export const UpdateKYCSaveRequest = changes(['walletRecord'], (record: Record<string, string>) =>
  CrudService.Create('UpdateKyc/Create/v2', trimTexts(record)),
)
