type FieldType = 'mobileNumber' | 'dateTime' | 'date' | 'email' | 'bool'

/** The fields of the holder's record, in display order. Their titles are "UpdateKYC.<name>". */
const fields = {
  WalletNumber: 'mobileNumber',
  RegistrationDate: 'dateTime',
  Nationality: undefined,
  IDType: undefined,
  NationalNumber: undefined,
  PassportNumber: undefined,
  idenCard: undefined,
  PassportExpiry: 'date',
  idExpiryDate: 'date',
  FirstNameAr: undefined,
  SecondNameAr: undefined,
  ThirdNameAr: undefined,
  LastNameAr: undefined,
  FirstNameEn: undefined,
  SecondNameEn: undefined,
  ThirdNameEn: undefined,
  LastNameEn: undefined,
  gender: undefined,
  email: 'email',
  otherNumber: undefined,
  dateOfBirth: 'date',
  jobTitle: undefined,
  workNature: undefined,
  purposeOfUseRudaza: undefined,
  reasonForResidence: undefined,
  PlaceofBirth: undefined,
  city: undefined,
  address: undefined,
  workAddressCity: undefined,
  workAddress: undefined,
  RESIDANCY: undefined,
  hasBankAccount: 'bool',
  PEP: 'bool',
} satisfies Record<string, FieldType | undefined>

type FieldName = keyof typeof fields

export const UpdateKYCFieldsTypes = Object.entries(fields).map(([fieldName, fieldType]) => ({
  fieldName: fieldName as FieldName,
  fieldType: fieldType as FieldType | undefined,
}))
