import { t } from '../../../i18n'
import type { AskedField } from '../../../shared/askedFields'
import { lookups } from '../../../store/RegistrationLookupsAPI'
import type { RegistrationFlowForm } from '../../../store/registration'
import { numberReplaceRegEx } from '../../../utils/inputRules'
import { withoutArabic } from '../../../utils/rules'
import { isAbroad } from './papers'

export type Home = Pick<RegistrationFlowForm, 'customerAddress'>
export type Away = Pick<RegistrationFlowForm, 'permanentAddress'>

/** Digits alone, up to ten. */
const houseNumber = {
  as: 'text',
  keyboardType: 'number-pad',
  maxLength: 10,
  filter: numberReplaceRegEx,
} as const

/** Where somebody lives in Jordan. The street comes from the map, or is typed. */
export const homeAsked = (): AskedField<Home>[] => {
  const required = t('NewRegistration.Required')
  return [
    {
      name: 'customerAddress.country',
      as: 'pick',
      title: t('NewRegistration.country'),
      rows: lookups.countries,
      show: 'name',
      keeps: 'name',
      isEditable: () => false,
    },
    {
      name: 'customerAddress.city',
      as: 'pick',
      title: t('NewRegistration.city'),
      placeholder: t('NewRegistration.SelectCity'),
      rows: lookups.cities,
      show: 'name',
      keeps: 'name',
      required,
    },
    {
      name: 'customerAddress.street',
      as: 'text',
      title: t('NewRegistration.Street'),
      placeholder: t('NewRegistration.StreetExample'),
      maxLength: 200,
      rules: [withoutArabic],
      required,
    },
    {
      name: 'customerAddress.buildingNumber',
      ...houseNumber,
      title: t('NewRegistration.BuildingNumber'),
      required,
    },
    {
      name: 'customerAddress.apartmentNumber',
      ...houseNumber,
      title: t('NewRegistration.ApartmentNumber'),
      required,
    },
  ]
}

/** Where somebody lives who doesn't live in Jordan. */
export const awayAsked = (): AskedField<Away>[] => {
  const required = t('NewRegistration.Required')
  return [
    {
      name: 'permanentAddress.country',
      as: 'pick',
      title: t('NewRegistration.country'),
      placeholder: t('NewRegistration.SelectCountry'),
      rows: lookups.countries,
      offers: isAbroad,
      show: 'name',
      keeps: 'name',
      required,
    },
    {
      name: 'permanentAddress.city',
      as: 'text',
      title: t('NewRegistration.city'),
      required,
    },
    {
      name: 'permanentAddress.street',
      as: 'text',
      title: t('NewRegistration.Street'),
      required,
    },
    {
      name: 'permanentAddress.buildingNumber',
      ...houseNumber,
      title: t('NewRegistration.BuildingNumber'),
      required,
    },
    {
      name: 'permanentAddress.apartmentNumber',
      ...houseNumber,
      title: t('NewRegistration.ApartmentNumber'),
      required,
    },
  ]
}
