import { draftPages } from '../../shared/draftPages'
import { fillUpdateKycFlowForm, type UpdateKycFlowForm } from '../../store/kycUpdate'
import { homeAnew, identityAnew, incomeAnew, moreAnew, papersAnew } from './asked'
import { asks, asksFor, type Section } from './inquiry'

const due = (section: Section) => (update: UpdateKycFlowForm) => asksFor(update, section)

/** The way through what the server asks for. Papers and face are captured before `Fillinformation`. */
export const kycUpdate = draftPages({
  draft: fillUpdateKycFlowForm,
  checksOnSubmit: true,
  pages: [
    { name: 'IDInformationKYC', isNeeded: due('IDInformation'), asked: papersAnew },
    { name: 'Fillinformation', isNeeded: due('IDInformation'), asked: identityAnew },
    { name: 'AddressInformationKYC', isNeeded: due('AddressInformation'), asked: homeAnew },
    { name: 'IncomeInformationKYC', isNeeded: due('IncomeInformation'), asked: incomeAnew },
    {
      name: 'ExtraDocumentsKYC',
      isNeeded: (update) => asks(update, 'ExtraDocument'),
    },
    { name: 'MoreAboutYouKYC', isNeeded: due('MoreAboutYou'), asked: moreAnew },
  ],
})
