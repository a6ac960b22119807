import type { AskedField } from '../../shared/askedFields'
import { draftPages } from '../../shared/draftPages'
import { fillRegistrationFlowForm, type RegistrationFlowForm } from '../../store/registration'
import { foreignAddressAsked, jordanAddressAsked } from './asked/address'
import { complianceAsked } from './asked/compliance'
import { identityAsked } from './asked/identity'
import { numberAsked } from './asked/number'
import { papersAsked } from './asked/papers'
import { incomeAsked, isWorking, workAsked } from './asked/work'

/** Data of one document, which is cleared when the applicant chooses another. */
const ofDocument = { as: 'own', dependsOn: ['nationality', 'idType'] } as const
const documentData: AskedField<RegistrationFlowForm>[] = [
  { ...ofDocument, name: 'frontIdImage' },
  { ...ofDocument, name: 'backIdImage' },
  { ...ofDocument, name: 'backIdText' },
  { ...ofDocument, name: 'cspdInfo' },
  { ...ofDocument, name: 'isRegistryDown' },
  { ...ofDocument, name: 'personalInfo' },
  { ...ofDocument, name: 'placeOfBirth' },
  { as: 'own', name: 'additionalDocfrontIdImage', dependsOn: ['additionalDocs'] },
]

/**
 * The steps of registration. Between `NationalityInfo` and `CustomerInfo`, separate screens that are not in
 * this list capture the documents and the face.
 */
export const registration = draftPages({
  draft: fillRegistrationFlowForm,
  checksOnSubmit: true,
  pages: [
    { name: 'MobileNumber', asked: numberAsked },
    { name: 'VerificationCode' },
    { name: 'SetPassword' },
    {
      name: 'NationalityInfo',
      asked: (form) => papersAsked(form).concat(documentData as never[]),
    },
    {
      name: 'CustomerInfo',
      asked: identityAsked,
    },
    { name: 'CustomerAddress', asked: jordanAddressAsked },
    {
      name: 'PermanentAddress',
      // No step opens this page, but other screens can. It becomes part of the flow once it is filled in.
      isNeeded: ({ permanentAddress }) => !!permanentAddress.country,
      asked: foreignAddressAsked,
    },
    { name: 'WorkInformation', asked: workAsked },
    { name: 'IncomeInformation', isNeeded: isWorking, asked: incomeAsked },
    { name: 'AdditionalInformation', asked: complianceAsked },
    { name: 'VerificationPin' },
    { name: 'SetPin' },
  ],
})

export type Step = (typeof registration.pages)[number]['name']

/** The index by which the route `Registration` opens a step. */
export const stepIndex = (step: Step) => registration.pages.findIndex(({ name }) => name === step)
