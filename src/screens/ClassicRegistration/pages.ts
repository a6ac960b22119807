import type { AskedField } from '../../shared/askedFields'
import { draftPages } from '../../shared/draftPages'
import { numberField } from '../../shared/numberField'
import { fillRegistrationForm, type RegistrationForm } from '../../store/classicForms'
import { additionalAsked } from './asked/additional'
import { aliasAsked } from './asked/alias'
import { hasNationalId } from './asked/papers'
import { personalAsked } from './asked/personal'
import { workAsked } from './asked/work'
import { isFaceSent, isFaceShown } from './attachments'

/** Another ID type clears the photos and the data of the previous document. */
const idTypeAsked = (): AskedField<RegistrationForm>[] => [
  { name: 'IDType', as: 'own', dependsOn: ['Nationality'] },
  { name: 'CardFrontSideImage', as: 'own', dependsOn: ['IDType'] },
  { name: 'CardBackSideImage', as: 'own', dependsOn: ['IDType'] },
  { name: 'CSPDDataInfo', as: 'own', dependsOn: ['IDType'] },
  { name: 'PersonalInformation', as: 'own', dependsOn: ['IDType'] },
  { name: 'attachments', as: 'own', dependsOn: ['IDType'] },
]

/** The pages of the classic registration. */
export const classicRegistration = draftPages({
  draft: fillRegistrationForm,
  pages: [
    { name: 'SignInForm', asked: () => [{ name: 'wallet_number', as: 'own', ...numberField() }] },
    { name: 'CSPDTermsAndConditions' },
    { name: 'Nationalities' },
    { name: 'IDTypes', asked: idTypeAsked },
    // A national ID card is scanned. Other documents are photographed, and their data typed.
    { name: 'CardProcessing', isNeeded: hasNationalId },
    { name: 'DocumentImages', isNeeded: (form) => !hasNationalId(form) },
    { name: 'PersonalInformation', asked: personalAsked },
    { name: 'ConfirmLivenessCheck', isNeeded: isFaceShown },
    { name: 'LivenessCheck', isNeeded: isFaceShown },
    { name: 'RecordingSelfie', isNeeded: isFaceShown },
    { name: 'Processing', isNeeded: (form) => !isFaceSent(form) },
    { name: 'AdditionalInformation', asked: additionalAsked },
    { name: 'WorkInfo', asked: workAsked },
    { name: 'SetPassword' },
    { name: 'CliqApprove' },
    { name: 'AddCliqReg', asked: aliasAsked },
    { name: 'ConfirmationKYC' },
    { name: 'PinVerification' },
    { name: 'SetPinCode' },
  ],
})
