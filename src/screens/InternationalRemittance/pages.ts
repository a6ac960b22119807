import { t } from '../../i18n'
import { draftPages } from '../../shared/draftPages'
import { fillIRSettings, type IRSettings } from '../../store/flowForms'
import {
  fetchDestCountry,
  fetchReasons,
  fetchRecipientRelationship,
} from '../../store/remittanceSlices'
import { codeReplaceRegEx } from '../../utils/inputRules'
import { namesAsked } from './namesAsked'

/** Delivery options that need no details besides the receiver's name. */
const withoutTemplate = ['0000', '3400']

const hasStates = ({ SpecialCaseData = {} }: IRSettings) => Object.keys(SpecialCaseData).length > 0

/** The pages of a remittance to a new receiver. */
export const remittance = draftPages({
  draft: fillIRSettings,
  pages: [
    { name: 'IRCountries', asked: () => [{ name: 'Country', as: 'own' }] },
    {
      name: 'IRStates',
      isNeeded: hasStates,
      asked: () => [{ name: 'State', as: 'own', dependsOn: ['Country'] }],
    },
    {
      name: 'IRCities',
      isNeeded: ({ SpecialCaseData }) => !!SpecialCaseData?.isMexico,
      asked: () => [{ name: 'City', as: 'own', dependsOn: ['State'] }],
    },
    {
      name: 'IRCurrencies',
      asked: () => [{ name: 'Currency', as: 'own', dependsOn: ['Country', 'City'] }],
    },
    {
      name: 'IRDeliveryService',
      asked: () => [{ name: 'DeliveryService', as: 'own', dependsOn: ['Currency'] }],
    },
    {
      name: 'IRDeliveryTemplate',
      isNeeded: ({ DeliveryService }) =>
        !withoutTemplate.includes(DeliveryService?.TemplateID ?? ''),
      asked: () => [
        { name: 'TemplateAnswers', as: 'own', dependsOn: ['DeliveryService'] },
        { name: 'ExtraData', as: 'own', dependsOn: ['DeliveryService'] },
      ],
    },
    {
      name: 'Amount',
      asked: () => [
        { name: 'Typed', as: 'own', dependsOn: ['Currency'] },
        { name: 'Calculation', as: 'own', dependsOn: ['State', 'City', 'DeliveryService'] },
      ],
    },
    {
      name: 'RecipientDetails',
      asked: () => [
        ...namesAsked<IRSettings>({
          maxLength: 50,
          firstMissing: t('IRFlow.FirstNameError'),
          lastMissing: t('IRFlow.LastNameError'),
        }),
        {
          name: 'recipientNationality',
          as: 'pick',
          title: t('IRFlow.RecipientNationality'),
          placeholder: t('IRFlow.SelectNationality'),
          rows: fetchDestCountry,
          show: 'Description',
          required: t('IRFlow.recipientError'),
        },
      ],
    },
    {
      name: 'RelationshipDetails',
      asked: () => [
        {
          name: 'RecipientRelationship',
          as: 'pick',
          title: t('IRFlow.RelationshipWithRecipient'),
          placeholder: t('IRFlow.SelectTheRelationship'),
          rows: fetchRecipientRelationship,
          show: 'Description',
          required: t('IRFlow.relationshipError'),
        },
        {
          name: 'reasonForSending',
          as: 'pick',
          title: t('IRFlow.PurposeOfTransaction'),
          placeholder: t('IRFlow.SelectYourOption').trim(),
          rows: fetchReasons,
          show: 'Description',
          required: t('IRFlow.PurposeError'),
        },
        {
          name: 'WUNumber',
          as: 'text',
          title: t('IRFlow.WUNumber'),
          placeholder: t('IRFlow.WUNumber'),
          maxLength: 15,
          filter: (typed = '') => codeReplaceRegEx(typed),
        },
      ],
    },
  ],
})
