import { t } from '../../i18n'
import type { AskedField } from '../../shared/askedFields'
import { draftPages } from '../../shared/draftPages'
import { fillUpdateKYC, type RegistrationForm, type UpdateKYCForm } from '../../store/classicForms'
import { readPath, writePath, type Path } from '../../utils/paths'
import { additionalAsked } from '../ClassicRegistration/asked/additional'
import { hasNationalId, nameRuleOfHolder } from '../ClassicRegistration/asked/papers'
import { personalAsked } from '../ClassicRegistration/asked/personal'
import { workAsked } from '../ClassicRegistration/asked/work'

/** What registration asks, by the server's names for it in the holder's record. */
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

export const isAsked = (update: Update, name: string) =>
  fieldOf(update, name)?.RequiresUpdate === '1'

/** What the last two pages ask anew has to be answered anew; the rest stands there as the server has it. */
export const askedAnew = (update: UpdateKYCForm) =>
  Object.entries(recordNames)
    .filter(([path, name]) => !path.startsWith('PersonalInformation') && isAsked(update, name))
    .reduce((form, [path]) => writePath(form, path, readPath(fillUpdateKYC.empty, path)), update)

/** The same questions to somebody whom the server knows: what nobody asks for anew is only shown. */
const again = (
  update: UpdateKYCForm,
  asked: readonly AskedField<RegistrationForm>[],
  isOpen: (name: string) => boolean,
) =>
  asked.flatMap((field) => {
    const name = recordNames[field.name]
    if (!name) return []
    const value = fieldOf(update, name)?.Value
    // A code would tell nobody anything.
    const isTold = !!value && (field.as !== 'pick' || /\D/.test(value))
    return {
      ...field,
      isEditable: () => isOpen(name),
      ...(field.as === 'pick' && { listTitle: field.title }),
      ...(isTold && { placeholder: isOpen(name) ? t('UpdateKYC.SoFar', { value }) : value }),
    } as AskedField<UpdateKYCForm>
  })

const personalAgain = (update: UpdateKYCForm) =>
  again(update, personalAsked(update, nameRuleOfHolder(update)), (name) => {
    const { CSPDDataInfo: person } = update
    const told = person ? person.Gender : fieldOf(update, name)?.Value
    // A gender that nobody has told is asked for, never guessed.
    if (name === 'gender' && !['1', '2'].includes(told ?? '')) return true
    // Everything else the card and the registry have said.
    return !person && isAsked(update, name)
  })

/** Open is what is asked for, and what the server has no field for or no kind of work in. */
const isOpen = (update: UpdateKYCForm, name: string) =>
  isAsked(update, name) ||
  !fieldOf(update, name) ||
  (name === 'workNature' && !fieldOf(update, name)?.Value)

const additionalAgain = (update: UpdateKYCForm) =>
  again(update, additionalAsked(), (name) => {
    // The ID card tells when its holder was born.
    if (name === 'dateOfBirth' && hasNationalId(update)) return false
    return name === 'PEP' || isOpen(update, name)
  }).map((field) =>
    field.name === 'additionalInformation.placeOfBirth'
      ? ({ ...field, keeps: 'Value' } as typeof field)
      : field,
  )

/** Another kind of work is done at another place. */
const hangsOnNature = ['jobTitle', 'workAddressCity', 'workAddress']

const workAgain = (update: UpdateKYCForm) =>
  again(
    update,
    workAsked(),
    (name) =>
      isOpen(update, name) || (hangsOnNature.includes(name) && isOpen(update, 'workNature')),
  ).map((field) =>
    hangsOnNature.includes(recordNames[field.name as Path<RegistrationForm>] ?? '')
      ? ({ ...field, hangsOn: ['workingInfo.natureOfWork'] } as typeof field)
      : field,
  )

export const needsPapers = ({ inquiry }: Update) => inquiry?.RequiresID === '1'

/** A national ID card whose photos are still good proves its holder by itself. */
const needsFace = (update: UpdateKYCForm) =>
  !update.attachments.selfieLive &&
  (needsPapers(update) || !hasNationalId(update) || isAsked(update, 'TAKESELFI'))
const needsVideo = (update: UpdateKYCForm) => needsFace(update) && !update.RecordingVideo

function needsIdentity(update: UpdateKYCForm) {
  const isUsual = hasNationalId(update)
    ? needsPapers(update)
    : !(needsPapers(update) && isAsked(update, 'TAKESELFI'))
  return isUsual || identityNames.some((name) => isAsked(update, name))
}
const identityNames = Object.entries(recordNames)
  .filter(([path]) => path.startsWith('PersonalInformation'))
  .map(([, name]) => name)

/** The earlier way to bring the holder's record up to date. */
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
    { name: 'UKPersonalInformation', isNeeded: needsIdentity, asked: personalAgain },
    { name: 'UKConfirmLivenessCheck', isNeeded: needsVideo },
    { name: 'UKLivenessCheck', isNeeded: needsVideo },
    { name: 'UKRecordingSelfie', isNeeded: needsVideo },
    { name: 'UKProcessing', isNeeded: needsFace },
    { name: 'UKAdditionalInformation', asked: additionalAgain },
    { name: 'UKWorkInfo', asked: workAgain },
    { name: 'UKConfirmationKYC' },
  ],
})
