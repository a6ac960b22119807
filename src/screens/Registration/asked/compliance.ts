import { t } from '../../../i18n'
import { yesOrNo, type AskedField } from '../../../shared/askedFields'
import { lookups } from '../../../store/RegistrationLookupsAPI'
import { NO, YES, type RegistrationFlowForm } from '../../../store/registration'
import { specialCharsReplaceRegEx } from '../../../utils/inputRules'
import { isAbroad } from './papers'

type Compliance = Pick<
  RegistrationFlowForm,
  'additionalInfo' | 'placeOfBirth' | 'otherNationality' | 'PEPDesc' | 'ReferralCode'
>

/** The questions that the law requires for every wallet. */
export const complianceAsked = (): AskedField<Compliance>[] => {
  const required = t('NewRegistration.Required')
  return [
    {
      name: 'additionalInfo.usingPurpose',
      as: 'pick',
      title: t('NewRegistration.WhatLedYou'),
      placeholder: t('NewRegistration.useRudaza'),
      rows: lookups.purposes,
      show: 'name',
      required,
    },
    {
      name: 'placeOfBirth',
      as: 'pick',
      title: t('Registration.PlaceOfBirthCountry'),
      placeholder: t('NewRegistration.SelectCountry'),
      rows: lookups.countries,
      show: 'name',
      required,
    },
    {
      name: 'additionalInfo.hasOtherNationality',
      as: 'choice',
      title: t('NewRegistration.DescriptionOther').trim(),
      options: yesOrNo(YES, NO),
    },
    {
      name: 'otherNationality',
      as: 'pick',
      title: t('NewRegistration.otherNationality'),
      placeholder: t('NewRegistration.SelectCountry'),
      rows: lookups.countries,
      offers: isAbroad,
      show: 'name',
      isVisible: ({ additionalInfo }) => additionalInfo.hasOtherNationality === YES,
      required,
    },
    {
      name: 'additionalInfo.hasPolitical',
      as: 'choice',
      title: t('NewRegistration.politicalPosition'),
      options: yesOrNo(YES, NO),
    },
    {
      name: 'PEPDesc',
      as: 'pick',
      title: t('NewRegistration.Politicalposition'),
      placeholder: t('NewRegistration.Politicalposition'),
      rows: lookups.politicalPositions,
      show: 'name',
      keeps: 'id',
      isVisible: ({ additionalInfo }) => additionalInfo.hasPolitical === YES,
      required,
    },
    {
      name: 'additionalInfo.isRealBeneficiary',
      as: 'choice',
      title: t('NewRegistration.electronicWallet'),
      options: yesOrNo(YES, NO),
    },
    {
      name: 'ReferralCode',
      as: 'text',
      title: t('NewRegistration.ReferralCode'),
      placeholder: t('NewRegistration.Code'),
      maxLength: 20,
      filter: specialCharsReplaceRegEx,
    },
    {
      name: 'additionalInfo.isAgree',
      as: 'tick',
      title: t('NewRegistration.RegApprove'),
      required,
    },
  ]
}
