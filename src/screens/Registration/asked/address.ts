import { t } from '../../../i18n'
import type { AskedField } from '../../../shared/askedFields'
import { lookups } from '../../../store/RegistrationLookupsAPI'
import type { RegistrationFlowForm } from '../../../store/registration'
import { numberReplaceRegEx } from '../../../utils/inputRules'
import { withoutArabic } from '../../../utils/rules'
import { isAbroad, JORDAN } from './papers'

export type Home = Pick<RegistrationFlowForm, 'customerAddress'>
export type Away = Pick<RegistrationFlowForm, 'permanentAddress'>

const houseNumber = {
  as: 'text',
  keyboardType: 'number-pad',
  maxLength: 10,
  filter: numberReplaceRegEx,
} as const

/** An address in Jordan. Its street is filled in from the map, or typed. */
export const jordanAddressAsked = (): AskedField<Home>[] => {
  const required = t('NewRegistration.Required')
  return [
    {
      name: 'customerAddress.country',
      as: 'pick',
      title: t('NewRegistration.country'),
      rows: [{ id: JORDAN, name: 'Jordan', nameAr: t('NewRegistration.Jordan'), flag: 'jo' }],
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
      title: t('NewRegistration.SetLocationMap'),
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

/** An address outside Jordan. */
export const foreignAddressAsked = (): AskedField<Away>[] => {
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
