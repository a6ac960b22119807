import { t } from '../../../i18n'
import {
  getAcademicYears,
  getDoctorTypes,
  getSocialMedia,
  getUniversities,
} from '../../../services/creditCardServices'
import type { AskedField } from '../../../shared/askedFields'
import { draftPages } from '../../../shared/draftPages'
import { fetchCompaniesList } from '../../../store/creditCardLookups'
import { fillCreditCardApplication, type CreditCardApplicationForm } from '../../../store/flowForms'
import { lookups } from '../../../store/RegistrationLookupsAPI'
import { dayText, jordanNow } from '../../../utils/dates'
import { numberReplaceRegEx, onlyCharacterReg } from '../../../utils/inputRules'
import { matches } from '../../../utils/rules'
import { documentNames } from './documents'

type Form = CreditCardApplicationForm
type Asked = AskedField<Form>

/** The server's codes for employers that are not in its list, and for the operator itself. */
const OTHER_COMPANY = '10000'
const OWN_COMPANY = '215'

const isIn =
  (...statuses: string[]) =>
  ({ employmentStatus }: Form) =>
    statuses.includes(employmentStatus)

/** The operator's employees aren't asked for their salary, since the operator knows it. */
const isOperatorEmployee = ({ companyName }: Form) => companyName?.Value === OWN_COMPANY
const hasSalary = (form: Form) => isIn('1', '2', '3')(form) && !isOperatorEmployee(form)

const missing = () => t('Login.FillField')

const work = (form: Form): Asked[] => [
  { name: 'employmentStatus', as: 'own', required: missing() },
  {
    name: 'companyName',
    as: 'pick',
    title: t('CreditCardRequest.companyName'),
    placeholder: t('CreditCardRequest.select'),
    rows: fetchCompaniesList as never,
    show: 'Txt',
    required: missing(),
    isVisible: isIn('1'),
  },
  {
    name: 'companyNameOther',
    as: 'text',
    title: t('CreditCardRequest.Enter Company Name'),
    placeholder: t('CreditCardRequest.Enter Company Name'),
    maxLength: 50,
    filter: onlyCharacterReg,
    isVisible: ({ companyName }) => companyName?.Value === OTHER_COMPANY,
  },
  {
    name: 'companyEstablishmentDate',
    as: 'date',
    title: t('CreditCardRequest.companyEstablishmentDate'),
    maximum: dayText(jordanNow()),
    required: missing(),
    isVisible: isIn('3'),
  },
  {
    name: 'monthlySalary',
    as: 'amount',
    integerDigits: 10,
    decimals: 0,
    ...(isIn('3')(form)
      ? {
          title: t('CreditCardRequest.monthlyIncome'),
          placeholder: t('CreditCardRequest.monthlyIncome'),
        }
      : {
          title: t('CreditCardRequest.monthlySalary'),
          placeholder: t('CreditCardRequest.EnterAmount'),
        }),
    required: missing(),
    isVisible: hasSalary,
    dependsOn: ['employmentStatus'],
  },
  {
    name: 'doctorTypeData',
    as: 'pick',
    title: t('CreditCardRequest.doctorType'),
    placeholder: t('CreditCardRequest.doctorType'),
    rows: getDoctorTypes,
    show: 'Txt',
    required: missing(),
    isVisible: isIn('4'),
  },
  {
    name: 'licenseDoctorData',
    as: 'date',
    title: t('CreditCardRequest.professionalLicenseDate'),
    maximum: dayText(jordanNow()),
    required: missing(),
    isVisible: isIn('4'),
  },
  // Students fill in one of these two fields.
  {
    name: 'universityNameData',
    as: 'pick',
    title: t('CreditCardRequest.University Name'),
    placeholder: t('CreditCardRequest.University Name'),
    rows: getUniversities,
    show: 'Txt',
    required: missing(),
    isRequired: ({ academicYearData }) => !academicYearData,
    isVisible: isIn('5'),
  },
  {
    name: 'academicYearData',
    as: 'pick',
    title: t('CreditCardRequest.Academic year'),
    placeholder: t('CreditCardRequest.Academic year'),
    rows: getAcademicYears,
    show: 'Txt',
    required: missing(),
    isRequired: ({ universityNameData }) => !universityNameData,
    isVisible: isIn('5'),
  },
]

/** Fields that the offered cards depend on. */
const workNames = [
  'employmentStatus',
  'companyName',
  'companyEstablishmentDate',
  'monthlySalary',
  'doctorTypeData',
  'licenseDoctorData',
  'universityNameData',
  'academicYearData',
] as const

/** Pages of a credit card application. */
export const application = draftPages({
  draft: fillCreditCardApplication,
  pages: [
    { name: 'EmploymentStatus', asked: work },
    {
      name: 'EligibleCards',
      asked: () => [
        { name: 'eligibleCard', as: 'own', required: missing(), dependsOn: workNames },
        { name: 'cardLimit', as: 'own', dependsOn: ['eligibleCard'] },
        { name: 'requiredDocuments', as: 'own', dependsOn: workNames },
      ],
    },
    {
      name: 'UploadDocuments',
      isNeeded: (form) => !isOperatorEmployee(form),
      asked: () => [
        ...documentNames.map((name): Asked => ({
          name: `documents.${name}`,
          as: 'own',
          required: missing(),
          isVisible: ({ requiredDocuments }) => requiredDocuments.includes(name),
        })),
        { name: 'paths', as: 'own', dependsOn: ['documents'] },
      ],
    },
    {
      name: 'DeliveryAddress',
      asked: () => [
        {
          name: 'city',
          as: 'pick',
          title: t('CreditCardRequest.city'),
          placeholder: t('CreditCardRequest.city'),
          rows: lookups.cities,
          show: 'name',
          required: missing(),
        },
        ...(['area', 'street'] as const).map((name): Asked => {
          const title = t(name === 'area' ? 'CreditCardRequest.area' : 'CreditCardRequest.Street')
          return { name, as: 'text', title, placeholder: title, maxLength: 50, required: missing() }
        }),
      ],
    },
    {
      name: 'HearAboutUs',
      asked: () => [
        { name: 'ReferralTypeIDField', as: 'own' },
        {
          name: 'ReferralCodeField',
          as: 'pick',
          title: t('CreditCardRequest.Social media channel'),
          placeholder: t('CreditCardRequest.select'),
          rows: getSocialMedia,
          show: 'Txt',
          isVisible: ({ ReferralTypeIDField }) => ReferralTypeIDField === '1',
        },
        {
          name: 'ReferralMobileNumberField',
          as: 'text',
          title: t('CreditCardRequest.recommendedByNumber'),
          placeholder: t('CreditCardRequest.MobileNumber'),
          keyboardType: 'number-pad',
          maxLength: 10,
          filter: numberReplaceRegEx,
          rules: [matches(isJordanianMobile, t('CreditCardRequest.StartWith07'))],
          check: [],
          isVisible: ({ ReferralTypeIDField }) => ReferralTypeIDField === '2',
        },
      ],
    },
    {
      name: 'Signature',
      asked: () => [
        { name: 'nationalNumber', as: 'own', filter: numberReplaceRegEx, maxLength: 10 },
        { name: 'isIdentityProven', as: 'own' },
        { name: 'AuthType', as: 'own' },
      ],
    },
    { name: 'RequestSummary' },
  ],
})

const isJordanianMobile = (number: string) => /^07[789]\d{7}$/.test(number)
