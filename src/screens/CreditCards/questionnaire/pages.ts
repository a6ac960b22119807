import { t, type TextKey } from '../../../i18n'
import type { LookupItem } from '../../../services/lookups'
import type { AskedField } from '../../../shared/askedFields'
import { draftPages, type DraftPage } from '../../../shared/draftPages'
import type { Choices, Fetched } from '../../../shared/useAnswer'
import {
  fetchCompaniesList,
  fetchContractTypes,
  fetchEducationalLevel,
  fetchEmploymentLevel,
  fetchMaritalStatus,
  fetchVozaShops,
  fetchWorkSector,
} from '../../../store/creditCardLookups'
import { fillRequestCreditCard, type RequestCreditCardForm } from '../../../store/flowForms'
import { fetchCities, fetchWorkNature } from '../../../store/classicLookups'
import { numberReplaceRegEx, specialCharacterReg } from '../../../utils/inputRules'
import { email } from '../../../utils/rules'
import { cardsFor } from './cards'

type Form = RequestCreditCardForm
type Asked = AskedField<Form>

/** The server's code for employers that are not in its list. */
export const OTHER_COMPANY = '10000'

/** Builds a list that doesn't come from the server. */
const fixed = (texts: Record<string, string>): LookupItem[] =>
  Object.entries(texts).map(([Value, Txt]) => ({ Value, Txt }))
// These answers are in English in both languages.
const yesOrNo = () => fixed({ 1: 'Yes', 2: 'No' })

type Rows = Choices<object> | Fetched<object[]>

type Question = {
  name: string
  text: TextKey
  isNeeded?: (form: Form) => boolean
} & (
  | {
      /** The answer is a row of a list. The draft keeps it under the question's name. */
      name: keyof Form
      rows: () => Rows
      show?: string
      more?: () => Asked[]
    }
  | { fields: () => Asked[] }
)

const wrongValue = () => t('CreditCards.EnterACorrectValue')
const amount = (
  name: 'bankPayment' | 'bankBalance' | 'cardPayment' | 'otherPayment',
  title: TextKey,
): Asked => ({
  name,
  as: 'amount',
  title: t(title),
  integerDigits: 7,
  required: wrongValue(),
})
const line = (name: 'streetName' | 'buildingNumber', title: TextKey): Asked => ({
  name,
  as: 'text',
  title: t(title),
  placeholder: t(title),
  required: t('CreditCards.EnterCorrectInformation'),
})
const picture = (name: 'salarySlip' | 'securityReport', title: TextKey): Asked => ({
  name,
  as: 'photo',
  title: t(title),
  placeholder: t('CreditCards.Upload'),
  required: t('UpdateKYCNew.ImageRequired'),
})

/** Each question is a page. */
export const questions = [
  {
    name: 'educationalLevel',
    text: 'CreditCards.EducationLevel',
    rows: () => fetchEducationalLevel,
  },
  { name: 'workSector', text: 'CreditCards.WorkingAt', rows: () => fetchWorkSector },
  { name: 'workIndustry', text: 'CreditCards.Industry', rows: () => fetchWorkNature },
  {
    name: 'companyName',
    text: 'CreditCards.CompanyName',
    rows: () => fetchCompaniesList as Fetched<object[]>,
    more: () => [
      {
        name: 'companyNameOther',
        as: 'text',
        title: t('CreditCards.Companyother'),
        placeholder: t('CreditCardRequest.Enter Company Name'),
        maxLength: 30,
        required: t('CreditCardRequest.Enter Company Name'),
        isVisible: ({ companyName }) => companyName?.Value === OTHER_COMPANY,
      },
    ],
  },
  { name: 'contractType', text: 'CreditCards.ContractType', rows: () => fetchContractTypes },
  {
    name: 'employmentLevel',
    text: 'CreditCards.currentPosition',
    rows: () => fetchEmploymentLevel,
  },
  {
    name: 'experience',
    text: 'CreditCards.sinceWhen',
    rows: () =>
      fixed({
        1: t('CreditCards.yearsExpLessThanOne'),
        2: t('CreditCards.yearsExpLessThanFour'),
        3: t('CreditCards.yearsExpLessThanEight'),
        4: t('CreditCards.yearsExpMoreThanEight'),
      }),
  },
  { name: 'haveBankCommitments', text: 'CreditCards.BankCommitment', rows: yesOrNo },
  {
    name: 'bankCommitment',
    text: 'CreditCards.MonthlyPayment',
    isNeeded: ({ haveBankCommitments }) => haveBankCommitments?.Value === '1',
    fields: () => [
      amount('bankPayment', 'CreditCards.Payment'),
      amount('bankBalance', 'CreditCards.OutstandingBalance'),
    ],
  },
  { name: 'haveCreditCard', text: 'CreditCards.HaveCC', rows: yesOrNo },
  {
    name: 'creditCardCommitment',
    text: 'CreditCards.PayEachMonth',
    isNeeded: ({ haveCreditCard }) => haveCreditCard?.Value === '1',
    fields: () => [amount('cardPayment', 'CreditCards.Payment')],
  },
  { name: 'haveOtherCommitment', text: 'CreditCards.OtherComm', rows: yesOrNo },
  {
    name: 'otherCommitment',
    text: 'CreditCards.OtherDeductions',
    isNeeded: ({ haveOtherCommitment }) => haveOtherCommitment?.Value === '1',
    fields: () => [amount('otherPayment', 'CreditCards.MonthlyDeductionAmount')],
  },
  { name: 'maritalStatus', text: 'CreditCards.MaritalStatus', rows: () => fetchMaritalStatus },
  {
    name: 'numberOfChildren',
    text: 'CreditCards.children',
    rows: () => fixed({ 0: '0', 1: '1', 2: '2', 3: '3', 4: '4', 5: '5+' }),
  },
  { name: 'workCity', text: 'CreditCards.workCity', rows: () => fetchCities, show: 'CityDesc' },
  {
    name: 'workAddress',
    text: 'CreditCards.WorkAddress',
    fields: () => [
      line('streetName', 'CreditCards.streetName'),
      line('buildingNumber', 'CreditCards.BuildingNumber'),
    ],
  },
  {
    name: 'uploadSalarySlip',
    text: 'CreditCards.SalarySlip',
    fields: () => [picture('salarySlip', 'CreditCards.SalarySlip')],
  },
  {
    name: 'uploadSecurityReport',
    text: 'CreditCards.socialSec',
    fields: () => [picture('securityReport', 'CreditCards.socialSec')],
  },
  {
    name: 'deliveryMethod',
    text: 'CreditCards.HowToReceive',
    rows: () => fixed({ 1: 'Voza Shops', 2: 'Delivery' }),
  },
  {
    name: 'deliveryShop',
    text: 'CreditCards.NearsBranch',
    isNeeded: ({ deliveryMethod }) => deliveryMethod?.Value === '1',
    rows: () => fetchVozaShops,
  },
  {
    name: 'emailForm',
    text: 'CreditCards.Email',
    fields: () => [
      {
        name: 'email',
        as: 'text',
        title: t('CreditCards.EmailAddress'),
        placeholder: 'name@example.com',
        keyboardType: 'email-address',
        rules: [email(t('CreditCards.EnterCorrectEmailAddress'))],
        check: [],
      },
    ],
  },
] as const satisfies Question[]

const pageOf = (question: Question): DraftPage<Form, string> => {
  const { name, text, isNeeded } = question
  if ('fields' in question) return { name, isNeeded, asked: question.fields }
  const { rows, show = 'Txt', more } = question
  return {
    name,
    isNeeded,
    asked: () => [
      { name, as: 'pick', title: t(text), rows: rows(), show, required: wrongValue() } as Asked,
      ...(more?.() ?? []),
    ],
  }
}

/** The salary decides which cards are offered, and the card decides its limits. Then come the questions. */
export const questionnaire = draftPages<Form, string>({
  draft: fillRequestCreditCard,
  pages: [
    {
      name: 'SalaryAmount',
      asked: () => [
        {
          name: 'monthlySalary',
          as: 'amount',
          title: t('CreditCards.Amount'),
          integerDigits: 7,
          required: wrongValue(),
        },
      ],
    },
    {
      name: 'CardTypes',
      asked: ({ monthlySalary }) => [
        {
          name: 'CardType',
          as: 'choice',
          title: '',
          options: cardsFor(monthlySalary).map(({ code, name }) => ({ value: code, text: name() })),
          required: wrongValue(),
          dependsOn: ['monthlySalary'],
        },
      ],
    },
    { name: 'CardLimit', asked: () => [{ name: 'CardLimit', as: 'own', dependsOn: ['CardType'] }] },
    {
      name: 'CardReferral',
      asked: () => [
        {
          name: 'eventType',
          as: 'choice',
          title: '',
          options: [
            { value: '1', text: t('CreditCards.Campaign') },
            { value: '2', text: t('CreditCards.Recommended') },
            { value: '3', text: t('CreditCards.Other') },
          ],
          required: wrongValue(),
        },
        {
          name: 'event',
          as: 'text',
          title: t('CreditCards.CampaignName'),
          placeholder: t('CreditCards.EnterCampaign'),
          maxLength: 50,
          filter: specialCharacterReg,
          required: t('Bills.billCustomerVal'),
          isVisible: ({ eventType }) => eventType === '1',
        },
        {
          name: 'mobileNumber',
          as: 'text',
          title: t('CreditCards.RecommendedByNumber'),
          placeholder: t('CreditCards.EnterMobile'),
          keyboardType: 'number-pad',
          maxLength: 25,
          filter: numberReplaceRegEx,
          required: t('CreditCards.EnterValidMobile'),
          isVisible: ({ eventType }) => eventType === '2',
        },
      ],
    },
    ...questions.map(pageOf),
  ],
})
