import type { AskedField } from '../../shared/askedFields'
import { draftPages } from '../../shared/draftPages'
import { fillRegistrationFlowForm, type RegistrationFlowForm } from '../../store/registration'
import { awayAsked, homeAsked } from './asked/address'
import { complianceAsked } from './asked/compliance'
import { identityAsked, personalNumberAsked } from './asked/identity'
import { numberAsked } from './asked/number'
import { papersAsked } from './asked/papers'
import { incomeAsked, isWorking, workAsked } from './asked/work'

/** What was read or photographed of some papers says nothing about others. */
const ofPapers = { as: 'own', hangsOn: ['nationality', 'idType'] } as const
const provenByPapers: AskedField<RegistrationFlowForm>[] = [
  { ...ofPapers, name: 'frontIdImage' },
  { ...ofPapers, name: 'backIdImage' },
  { ...ofPapers, name: 'backIdText' },
  { ...ofPapers, name: 'cspdInfo' },
  { ...ofPapers, name: 'isRegistryDown' },
  { ...ofPapers, name: 'personalInfo' },
  { ...ofPapers, name: 'placeOfBirth' },
  { as: 'own', name: 'additionalDocfrontIdImage', hangsOn: ['additionalDocs'] },
]

/** The way to a wallet. The papers and the face are captured before `CustomerInfo`. */
export const registration = draftPages({
  draft: fillRegistrationFlowForm,
  checksOnSubmit: true,
  pages: [
    { name: 'MobileNumber', asked: numberAsked },
    { name: 'VerificationCode' },
    { name: 'SetPassword' },
    {
      name: 'NationalityInfo',
      asked: (form) => papersAsked(form).concat(provenByPapers as never[]),
    },
    {
      name: 'CustomerInfo',
      // What the civil registry says of somebody is not asked again.
      asked: (form) => (form.cspdInfo ? [personalNumberAsked()] : identityAsked(form)),
    },
    { name: 'CustomerAddress', asked: homeAsked },
    {
      name: 'PermanentAddress',
      // No step leads there. Who was sent there has it on the way from then on.
      isNeeded: ({ permanentAddress }) => !!permanentAddress.country,
      asked: awayAsked,
    },
    { name: 'WorkInformation', asked: workAsked },
    { name: 'IncomeInformation', isNeeded: isWorking, asked: incomeAsked },
    { name: 'AdditionalInformation', asked: complianceAsked },
    { name: 'VerificationPin' },
    { name: 'SetPin' },
  ],
})

export type Step = (typeof registration.pages)[number]['name']

/** The route `Registration` is opened with the place of a step in this order. */
export const placeOf = (step: Step) => registration.pages.findIndex(({ name }) => name === step)
