import { t } from '../../../i18n'
import type { AskedField } from '../../../shared/askedFields'
import { lookups } from '../../../store/RegistrationLookupsAPI'
import type { RegistrationFlowForm } from '../../../store/registrationFlow'
import { numberReplaceRegEx } from '../../../utils/inputRules'

export type Home = Pick<RegistrationFlowForm, 'customerAddress'>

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
    { name: 'customerAddress.street', as: 'own', required },
    {
      name: 'customerAddress.buildingNumber',
      as: 'text',
      title: t('NewRegistration.BuildingNumber'),
      keyboardType: 'number-pad',
      maxLength: 10,
      filter: numberReplaceRegEx,
      required,
    },
    {
      name: 'customerAddress.apartmentNumber',
      as: 'text',
      title: t('NewRegistration.ApartmentNumber'),
      keyboardType: 'number-pad',
      maxLength: 10,
      filter: numberReplaceRegEx,
      required,
    },
  ]
}
