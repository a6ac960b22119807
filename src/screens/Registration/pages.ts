import { draftPages } from '../../shared/draftPages'
import { fillRegistrationFlowForm } from '../../store/registrationFlow'
import { homeAsked } from './asked/address'
import { complianceAsked } from './asked/compliance'
import { identityAsked, personalNumberAsked } from './asked/identity'
import { papersAsked } from './asked/papers'
import { incomeAsked, isWorking, workAsked } from './asked/work'

/** The way to a wallet. The papers and the face are captured before `CustomerInfo`. */
export const registration = draftPages({
  draft: fillRegistrationFlowForm,
  checksOnSubmit: true,
  pages: [
    { name: 'MobileNumber' },
    { name: 'VerificationCode' },
    { name: 'SetPassword' },
    { name: 'NationalityInfo', asked: papersAsked },
    {
      name: 'CustomerInfo',
      // What the civil registry says of somebody is not asked again.
      asked: (form) => (form.cspdInfo ? [personalNumberAsked()] : identityAsked(form)),
    },
    { name: 'CustomerAddress', asked: homeAsked },
    { name: 'WorkInformation', asked: workAsked },
    { name: 'IncomeInformation', isNeeded: isWorking, asked: incomeAsked },
    { name: 'AdditionalInformation', asked: complianceAsked },
    { name: 'VerificationPin' },
    { name: 'SetPin' },
  ],
})
