import { t } from '../../../i18n'
import { yesOrNo, type AskedField } from '../../../shared/askedFields'
import { lookups } from '../../../store/RegistrationLookupsAPI'
import { NO, YES, type RegistrationFlowForm } from '../../../store/registration'
import {
  jobTitleSpecialCharsReplaceRegEx,
  numberReplaceRegEx,
  onlyCharacterReg,
  specialCharacterReg,
} from '../../../utils/inputRules'
import { isAbroad } from './papers'

export type Work = Pick<RegistrationFlowForm, 'workInfo' | 'workAddress' | 'isResidance'>
export type Income = Pick<RegistrationFlowForm, 'incomeInfo'>

export const isWorking = ({ workInfo }: Pick<Work, 'workInfo'>) => workInfo.isWorking === YES

const worksAbroad = (work: Work) => isWorking(work) && work.isResidance === '0'
const worksInJordan = (work: Work) => isWorking(work) && work.isResidance === '1'

/** A monthly income in whole dinars. */
const income = () =>
  ({ as: 'amount', placeholder: t('currency').trim(), integerDigits: 8, decimals: 0 }) as const

/** The applicant's work, or the income of an applicant without work. */
export const workAsked = (): AskedField<Work>[] => {
  const required = t('NewRegistration.Required')
  return [
    {
      name: 'workInfo.isWorking',
      as: 'choice',
      title: t('NewRegistration.currentlyWorking'),
      options: yesOrNo(YES, NO),
    },
    {
      name: 'workInfo.workNature',
      as: 'pick',
      title: t('NewRegistration.natureWork'),
      placeholder: t('NewRegistration.SelectNatureWork'),
      rows: lookups.workNatures,
      show: 'name',
      isVisible: isWorking,
      required,
    },
    {
      name: 'workInfo.companyName',
      as: 'text',
      title: t('NewRegistration.nameOfCompany'),
      placeholder: t('NewRegistration.company name'),
      maxLength: 50,
      filter: specialCharacterReg,
      isVisible: isWorking,
      required,
    },
    {
      name: 'workInfo.jobTitle',
      as: 'text',
      title: t('NewRegistration.jobTitle'),
      placeholder: t('NewRegistration.writeJobTitle'),
      maxLength: 50,
      filter: specialCharacterReg,
      isVisible: isWorking,
      required,
    },
    {
      name: 'workAddress.country',
      as: 'pick',
      title: t('NewRegistration.WorkAddressCountry'),
      placeholder: t('NewRegistration.SelectCountry'),
      rows: lookups.countries,
      offers: isAbroad,
      show: 'name',
      keeps: 'name',
      isVisible: worksAbroad,
      required,
    },
    {
      name: 'workAddress.city',
      as: 'pick',
      title: t('NewRegistration.WorkAddressCity'),
      placeholder: t('NewRegistration.SelectCity'),
      rows: lookups.cities,
      show: 'name',
      keeps: 'name',
      isVisible: worksInJordan,
      required,
    },
    {
      name: 'workAddress.street',
      as: 'text',
      title: t('NewRegistration.WorkAddressStreet'),
      placeholder: t('NewRegistration.WorkAddressStreetPlaceHolder'),
      maxLength: 50,
      filter: jobTitleSpecialCharsReplaceRegEx,
      isVisible: worksInJordan,
      required,
    },
    {
      name: 'workAddress.buildingNumber',
      as: 'text',
      title: t('NewRegistration.WorkAddressBuildingNumber'),
      placeholder: t('NewRegistration.WorkAddressBuildingNumberPlaceHolder'),
      keyboardType: 'number-pad',
      maxLength: 10,
      filter: numberReplaceRegEx,
      isVisible: worksInJordan,
      required,
    },
    {
      name: 'workInfo.isOwner',
      as: 'choice',
      title: t('NewRegistration.partnerCompany'),
      options: yesOrNo(YES, NO),
      isVisible: isWorking,
    },
    {
      name: 'workInfo.CorpOwnerOrPartnerName',
      as: 'text',
      title: t('NewRegistration.company name'),
      placeholder: t('NewRegistration.company name'),
      maxLength: 50,
      filter: specialCharacterReg,
      isVisible: (work) => isWorking(work) && work.workInfo.isOwner === YES,
      required,
    },
    {
      name: 'workInfo.incomeSource',
      as: 'text',
      title: t('NewRegistration.SourceOfIncome'),
      placeholder: t('NewRegistration.nameOfSource'),
      maxLength: 50,
      filter: onlyCharacterReg,
      isVisible: (work) => !isWorking(work),
      required,
    },
    {
      ...income(),
      name: 'workInfo.grossIncome',
      title: t('NewRegistration.GrossMonthlyIncome'),
      isVisible: (work) => !isWorking(work),
      required,
    },
  ]
}

/** The income of an applicant who works. */
export const incomeAsked = (): AskedField<Income>[] => {
  const required = t('NewRegistration.Required')
  return [
    {
      ...income(),
      name: 'incomeInfo.grossIncome',
      title: t('NewRegistration.GrossIncome'),
      required,
    },
    {
      name: 'incomeInfo.hasOtherIncome',
      as: 'choice',
      title: t('NewRegistration.anotherIncome'),
      options: yesOrNo(YES, NO),
    },
    {
      name: 'incomeInfo.sourceIncome',
      as: 'text',
      title: t('NewRegistration.SourceIncome'),
      placeholder: t('NewRegistration.nameOfSource'),
      maxLength: 50,
      filter: onlyCharacterReg,
      isVisible: ({ incomeInfo }) => incomeInfo.hasOtherIncome === YES,
      required,
    },
  ]
}
