import { t } from '../../i18n'
import type { AskedField } from '../../shared/askedFields'
import { draftPages } from '../../shared/draftPages'
import { fillUpdateKYC, type RegistrationForm, type UpdateKYCForm } from '../../store/classicForms'
import { readPath, writePath, type Path } from '../../utils/paths'
import { additionalAsked } from '../ClassicRegistration/asked/additional'
import { hasNationalId, nameRuleOfHolder } from '../ClassicRegistration/asked/papers'
import { personalAsked } from '../ClassicRegistration/asked/personal'
import { workAsked } from '../ClassicRegistration/asked/work'
import { isFaceSent, isFaceShown } from '../ClassicRegistration/attachments'

/** Maps the registration's fields to the names that they have in the server's record of the holder. */
const recordNames: { [Name in Path<RegistrationForm>]?: string } = {
  'PersonalInformation.nationalNumber': 'NationalNumber',
  'PersonalInformation.passportNumber': 'PassportNumber',
  'PersonalInformation.passportExpiry': 'PassportExpiry',
  'PersonalInformation.documentNumber': 'NationalNumber',
  'PersonalInformation.documentExpiry': 'idExpiryDate',
  'PersonalInformation.firstNameAr': 'FirstNameAr',
  'PersonalInformation.secondNameAr': 'SecondNameAr',
  'PersonalInformation.thirdNameAr': 'ThirdNameAr',
  'PersonalInformation.familyNameAr': 'LastNameAr',
  'PersonalInformation.firstNameEn': 'FirstNameEn',
  'PersonalInformation.secondNameEn': 'SecondNameEn',
  'PersonalInformation.thirdNameEn': 'ThirdNameEn',
  'PersonalInformation.familyNameEn': 'LastNameEn',
  'PersonalInformation.gender': 'gender',
  'additionalInformation.dateOfBirth': 'dateOfBirth',
  'additionalInformation.placeOfBirth': 'PlaceofBirth',
  'additionalInformation.placeOfResidency': 'RESIDANCY',
  'additionalInformation.reasonOfResidency': 'reasonForResidence',
  'additionalInformation.addressCity': 'city',
  'additionalInformation.addressNeighborhood': 'address',
  'additionalInformation.isPEP': 'PEP',
  'additionalInformation.politicalRepresentative': 'PEP',
  'workingInfo.natureOfWork': 'workNature',
  'workingInfo.jobTitle': 'jobTitle',
  'workingInfo.workAddressCity': 'workAddressCity',
  'workingInfo.workAddressNeighborhood': 'workAddress',
  'workingInfo.bankAccount': 'hasBankAccount',
  'workingInfo.purposeOfUsingVoza': 'purposeOfUseRudaza',
  'workingInfo.email': 'email',
  'workingInfo.otherNumber': 'otherNumber',
}

type Update = Pick<UpdateKYCForm, 'inquiry'>

export const fieldOf = ({ inquiry }: Update, name: string) =>
  inquiry?.FieldDate.find(({ FeildName }) => FeildName === name)

/** Whether the server requires a new value. */
const isAsked = (update: Update, name: string) => fieldOf(update, name)?.RequiresUpdate === '1'

/** Empties the fields of the last two pages for which the server requires a new value. */
export const clearRequiredFields = (update: UpdateKYCForm) =>
  Object.entries(recordNames)
    .filter(([path, name]) => !path.startsWith('PersonalInformation') && isAsked(update, name))
    .reduce((form, [path]) => writePath(form, path, readPath(fillUpdateKYC.empty, path)), update)

/** Turns registration's fields into those of an update, with the record's values as placeholders. */
const asUpdateFields = (
  update: UpdateKYCForm,
  asked: readonly AskedField<RegistrationForm>[],
  canEditField: (name: string, field: AskedField<RegistrationForm>) => boolean,
) =>
  asked.flatMap((field) => {
    const name = recordNames[field.name]
    if (!name) return []
    const value = fieldOf(update, name)?.Value
    // A picker's value may be a bare code, which is not shown.
    const isShown = !!value && (field.as !== 'pick' || /\D/.test(value))
    const canEdit = canEditField(name, field)
    return {
      ...field,
      isEditable: () => canEdit,
      ...(field.as === 'pick' && { listTitle: field.title }),
      ...(isShown && { placeholder: canEdit ? t('UpdateKYC.SoFar', { value }) : value }),
    } as AskedField<UpdateKYCForm>
  })

const personalFields = (update: UpdateKYCForm) =>
  asUpdateFields(update, personalAsked(update, nameRuleOfHolder(update)), (name, field) => {
    const { CSPDDataInfo: person } = update
    const gender = person ? person.Gender : fieldOf(update, 'gender')?.Value
    // An unknown gender must be asked for.
    if (name === 'gender' && !['1', '2'].includes(gender ?? '')) return true
    return isAsked(update, name) && field.isEditable!(update)
  })

/**
 * Whether the holder can edit a field: the server requires a new value, or the holder's record lacks the
 * field. An empty kind of work counts as lacking.
 */
const canEdit = (update: UpdateKYCForm, name: string) =>
  isAsked(update, name) ||
  !fieldOf(update, name) ||
  (name === 'workNature' && !fieldOf(update, name)?.Value)

const additionalFields = (update: UpdateKYCForm) =>
  asUpdateFields(update, additionalAsked(), (name) => {
    // The birth date comes from the ID card.
    if (name === 'dateOfBirth' && hasNationalId(update)) return false
    return name === 'PEP' || canEdit(update, name)
  }).map((field) =>
    field.name === 'additionalInformation.placeOfBirth'
      ? ({ ...field, keeps: 'Value' } as typeof field)
      : field,
  )

/** Fields that are cleared when the kind of work changes. */
const clearedWithWorkNature = ['jobTitle', 'workAddressCity', 'workAddress']

const workFields = (update: UpdateKYCForm) =>
  asUpdateFields(
    update,
    workAsked(),
    (name) =>
      canEdit(update, name) ||
      (clearedWithWorkNature.includes(name) && canEdit(update, 'workNature')),
  ).map((field) =>
    clearedWithWorkNature.includes(recordNames[field.name as Path<RegistrationForm>] ?? '')
      ? ({ ...field, dependsOn: ['workingInfo.natureOfWork'] } as typeof field)
      : field,
  )

export const needsPapers = ({ inquiry }: Update) => inquiry?.RequiresID === '1'

/** Holders with a valid national ID card need no new selfie, unless the server requires one. */
const needsFace = (update: UpdateKYCForm) =>
  needsPapers(update) || !hasNationalId(update) || isAsked(update, 'TAKESELFI')
const needsCamera = (update: UpdateKYCForm) => needsFace(update) && isFaceShown(update)

function needsIdentity(update: UpdateKYCForm) {
  const isUsual = hasNationalId(update)
    ? needsPapers(update)
    : !(needsPapers(update) && isAsked(update, 'TAKESELFI'))
  return isUsual || identityNames.some((name) => isAsked(update, name))
}
const identityNames = Object.entries(recordNames)
  .filter(([path]) => path.startsWith('PersonalInformation'))
  .map(([, name]) => name)

/** The pages of the classic update. */
export const classicUpdate = draftPages({
  draft: fillUpdateKYC,
  pages: [
    {
      name: 'UKCardProcessing',
      isNeeded: (update) => needsPapers(update) && hasNationalId(update),
    },
    {
      name: 'UKDocumentImages',
      isNeeded: (update) => needsPapers(update) && !hasNationalId(update),
    },
    { name: 'UKPersonalInformation', isNeeded: needsIdentity, asked: personalFields },
    { name: 'UKConfirmLivenessCheck', isNeeded: needsCamera },
    { name: 'UKLivenessCheck', isNeeded: needsCamera },
    { name: 'UKRecordingSelfie', isNeeded: needsCamera },
    { name: 'UKProcessing', isNeeded: (update) => needsFace(update) && !isFaceSent(update) },
    { name: 'UKAdditionalInformation', asked: additionalFields },
    { name: 'UKWorkInfo', asked: workFields },
    { name: 'UKConfirmationKYC' },
  ],
})
