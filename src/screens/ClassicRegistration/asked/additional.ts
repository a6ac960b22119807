import { t } from '../../../i18n'
import { yesOrNo, type AskedField } from '../../../shared/askedFields'
import type { RegistrationForm } from '../../../store/classicForms'
import {
  fetchAllCountries,
  fetchCities,
  fetchPEP,
  fetchPlaceOfResidency,
  fetchResidencyReason,
} from '../../../store/classicLookups'
import { lastAdultBirthDate } from '../../../utils/adults'
import { hasNationalId } from './papers'
import { street } from './street'

/** Birth, residency, address and political position. */
export const additionalAsked = (): AskedField<RegistrationForm>[] => [
  {
    name: 'additionalInformation.dateOfBirth',
    as: 'date',
    title: t('Registration.DateOfBirth'),
    maximum: lastAdultBirthDate(),
    dependsOn: ['IDType'],
    isEditable: ({ CSPDDataInfo }) => !CSPDDataInfo,
    required: t('Registration.DOBValidation'),
  },
  {
    name: 'additionalInformation.placeOfBirth',
    as: 'pick',
    title: t('Registration.PlaceOfBirthCountry'),
    rows: fetchAllCountries,
    show: 'Txt',
    keeps: 'Txt',
    required: t('Registration.POBValidation'),
  },
  {
    name: 'additionalInformation.placeOfResidency',
    as: 'pick',
    title: t('Registration.PlaceOfResidency'),
    rows: fetchPlaceOfResidency,
    show: 'Txt',
    keeps: 'Value',
    required: t('Registration.PORValidation'),
  },
  {
    name: 'additionalInformation.reasonOfResidency',
    as: 'pick',
    title: t('Registration.ReasonOfResidency'),
    rows: fetchResidencyReason,
    show: 'Txt',
    keeps: 'Txt',
    isVisible: (form) => !hasNationalId(form),
    required: t('Registration.RORValidation'),
  },
  {
    name: 'additionalInformation.addressCity',
    as: 'pick',
    title: t('Registration.PermanentAddressCity'),
    rows: fetchCities,
    show: 'CityDesc',
    keeps: 'CityID',
    required: t('Registration.PermanentAddressCityValidation'),
  },
  {
    name: 'additionalInformation.addressNeighborhood',
    ...street,
    title: t('Registration.PermanentAddressNeighborhood'),
    required: t('Registration.PermanentAddressStreetValidation'),
  },
  {
    name: 'additionalInformation.isPEP',
    as: 'choice',
    title: t('Registration.PoliticalPosition'),
    options: yesOrNo('1', '0'),
    required: t('Registration.QuestionValidation'),
  },
  {
    name: 'additionalInformation.politicalRepresentative',
    as: 'pick',
    title: t('Registration.PoliticalPositionAnswer'),
    rows: fetchPEP,
    show: 'Txt',
    keeps: 'Txt',
    isVisible: ({ additionalInformation }) => additionalInformation.isPEP === '1',
    required: t('Registration.PoliticalPositionValidation'),
  },
]
