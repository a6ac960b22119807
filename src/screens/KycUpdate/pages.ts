import { draftPages } from '../../shared/draftPages'
import { fillUpdateKycFlowForm, type UpdateKycFlowForm } from '../../store/kycUpdate'
import { addressFields, identityFields, incomeFields, moreFields, papersFields } from './asked'
import { asks, asksFor, type Section } from './inquiry'

const needsUpdate = (section: Section) => (update: UpdateKycFlowForm) => asksFor(update, section)

/** The pages of an update. Documents and the face are captured before `Fillinformation`. */
export const kycUpdate = draftPages({
  draft: fillUpdateKycFlowForm,
  checksOnSubmit: true,
  pages: [
    { name: 'IDInformationKYC', isNeeded: needsUpdate('IDInformation'), asked: papersFields },
    { name: 'Fillinformation', isNeeded: needsUpdate('IDInformation'), asked: identityFields },
    {
      name: 'AddressInformationKYC',
      isNeeded: needsUpdate('AddressInformation'),
      asked: addressFields,
    },
    {
      name: 'IncomeInformationKYC',
      isNeeded: needsUpdate('IncomeInformation'),
      asked: incomeFields,
    },
    {
      name: 'ExtraDocumentsKYC',
      isNeeded: (update) => asks(update, 'ExtraDocument'),
    },
    { name: 'MoreAboutYouKYC', isNeeded: needsUpdate('MoreAboutYou'), asked: moreFields },
  ],
})
