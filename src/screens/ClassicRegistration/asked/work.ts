import { t } from '../../../i18n'
import { yesOrNo, type AskedField } from '../../../shared/askedFields'
import type { RegistrationForm } from '../../../store/classicForms'
import { fetchCities, fetchWalletPurpose, fetchWorkNature } from '../../../store/classicLookups'
import {
  jobTitleSpecialCharsReplaceRegEx,
  numberReplaceRegEx,
  specialCharsReplaceRegEx,
} from '../../../utils/inputRules'
import { email } from '../../../utils/rules'
import { street } from './street'

type Work = Pick<RegistrationForm, 'workingInfo'>

/** The list of kinds of work has these codes for people without work. */
const isWithoutWork = (code: string) => /^(retired|unemployed)$/i.test(code)

/** False also while the question is not answered. */
export const isWorking = ({ workingInfo: { natureOfWork } }: Work) =>
  !!natureOfWork && !isWithoutWork(natureOfWork.Value)

/** The applicant's work and contact data. */
export const workAsked = (): AskedField<RegistrationForm>[] => [
  {
    name: 'workingInfo.natureOfWork',
    as: 'pick',
    title: t('Registration.NatureOfWork'),
    rows: fetchWorkNature,
    show: 'Txt',
    required: t('Registration.NatureWorkValidation'),
  },
  {
    name: 'workingInfo.jobTitle',
    as: 'text',
    title: t('Registration.JobTitle'),
    maxLength: 150,
    filter: jobTitleSpecialCharsReplaceRegEx,
    isVisible: isWorking,
    required: t('Registration.JobTitleValidation'),
  },
  {
    name: 'workingInfo.workAddressCity',
    as: 'pick',
    title: t('Registration.WorkAddressCity'),
    rows: fetchCities,
    show: 'CityDesc',
    keeps: 'CityDesc',
    isVisible: isWorking,
    required: t('Registration.WorkAddressCityValidation'),
  },
  {
    name: 'workingInfo.workAddressNeighborhood',
    ...street,
    title: t('Registration.WorkAddressNeighborhood'),
    isVisible: isWorking,
    required: t('Registration.WorkAddressStreetValidation'),
  },
  {
    name: 'workingInfo.bankAccount',
    as: 'choice',
    title: t('Registration.hasBankAccount'),
    options: yesOrNo('1', '0'),
    required: t('Registration.QuestionValidation'),
  },
  {
    name: 'workingInfo.purposeOfUsingVoza',
    as: 'pick',
    title: t('Registration.PurposesOfUsingRudaza'),
    rows: fetchWalletPurpose,
    show: 'Txt',
    keeps: 'Txt',
    required: t('Registration.PurposeValidation'),
  },
  {
    name: 'workingInfo.email',
    as: 'text',
    title: t('Registration.Email'),
    keyboardType: 'email-address',
    maxLength: 50,
    rules: [email(t('Registration.EmailValidation'))],
    required: t('Registration.EmailValidation'),
  },
  {
    name: 'workingInfo.otherNumber',
    as: 'text',
    title: t('Registration.OtherTelNumber'),
    keyboardType: 'number-pad',
    maxLength: 10,
    filter: numberReplaceRegEx,
    required: t('Registration.OtherNumberValidation'),
  },
  {
    name: 'workingInfo.language',
    as: 'choice',
    title: t('Registration.Language'),
    options: [
      { value: '1', text: t('Registration.English') },
      { value: '2', text: t('Registration.Arabic') },
    ],
    required: t('Registration.LanguageValidation'),
  },
  {
    name: 'workingInfo.referralCode',
    as: 'text',
    title: t('Registration.ReferralCode'),
    maxLength: 150,
    filter: specialCharsReplaceRegEx,
  },
]
