import { t, type TextKey } from '../../../i18n'
import type { AskedField } from '../../../shared/askedFields'
import { asking } from '../../../shared/useAnswer'
import { lookups, type LookupOption } from '../../../store/RegistrationLookupsAPI'
import type { RegistrationFlowForm } from '../../../store/registration'
import { idTypes } from '../../../utils/idTypes'

export const JORDAN = '107'
export const isAbroad = (row: LookupOption) => row.id !== JORDAN

/** The titles of the ID types. */
export const paperNames: Record<string, TextKey> = {
  [idTypes.gazaStrip]: 'NewRegistration.SonsOfGazaStip',
  [idTypes.sonsOfJordanianWomen]: 'NewRegistration.SonsOfJordanianWomen',
  [idTypes.temporaryPassport]: 'NewRegistration.Passport',
  [idTypes.refugees]: 'NewRegistration.Refugees',
  [idTypes.nationalId]: 'NewRegistration.NationalID',
  [idTypes.passport]: 'NewRegistration.Passport',
}

export type Papers = Pick<
  RegistrationFlowForm,
  'nationality' | 'isResidance' | 'permanentCountry' | 'idType' | 'additionalDocs'
>

const isResident = ({ isResidance }: Papers) => isResidance === '1'
const hasPassport = ({ idType }: Papers) => idType?.id === idTypes.passport

const hasNationalCard = ({ nationality, idType }: Papers) =>
  idType?.id === idTypes.nationalId && nationality?.id === JORDAN

/** Whether the camera reads the card. All other documents are only photographed. */
export const isCardRead = (papers: Papers) =>
  papers.idType?.id === idTypes.gazaStrip || hasNationalCard(papers)

/** The nationality, the residency and the documents that prove them. */
export const papersAsked = (papers: Papers): AskedField<Papers>[] => {
  const { nationality, idType, isResidance } = papers
  const person = { NationalityCode: nationality?.id ?? '', isResident: isResidance }
  return [
    {
      name: 'nationality',
      as: 'pick',
      title: t('NewRegistration.Nationality'),
      placeholder: t('NewRegistration.SelectYourNationality'),
      rows: lookups.countries,
      show: 'name',
      required: t('NewRegistration.ChooseNationality'),
    },
    {
      name: 'isResidance',
      as: 'choice',
      title: t('NewRegistration.ResidenceType'),
      options: [
        { value: '1', text: t('NewRegistration.Resident') },
        { value: '0', text: t('NewRegistration.Non-resident') },
      ],
    },
    {
      name: 'permanentCountry',
      as: 'pick',
      title: t('NewRegistration.CountryOfResidency'),
      placeholder: t('NewRegistration.SelectCountry'),
      rows: lookups.countries,
      offers: isAbroad,
      show: 'name',
      keeps: 'name',
      isVisible: (now) => !isResident(now),
      required: t('NewRegistration.ChooseCountry'),
    },
    {
      name: 'idType',
      as: 'pick',
      title: t('NewRegistration.IDType'),
      placeholder: t('NewRegistration.SelectYourIDType'),
      rows: nationality ? asking(lookups.idTypes, person) : [],
      show: 'name',
      dependsOn: ['nationality', 'isResidance'],
      isVisible: (now) => !!now.nationality,
      required: t('NewRegistration.ChooseIdType'),
    },
    {
      name: 'additionalDocs',
      as: 'pick',
      title: t('NewRegistration.anyAdditionalDocuments'),
      placeholder: t('NewRegistration.selectDocument'),
      rows: idType ? asking(lookups.additionalDocuments, { ...person, iDTypeID: idType.id }) : [],
      show: 'name',
      dependsOn: ['nationality', 'isResidance', 'idType'],
      isVisible: (now) => (isResident(now) ? hasPassport(now) : hasNationalCard(now)),
      isRequired: isResident,
      required: t('NewRegistration.ChooseDocuments'),
    },
  ]
}
