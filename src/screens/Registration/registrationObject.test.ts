import { expect, test } from 'vitest'
import { registryRecord } from '../../services/registration'
import { wayOf } from '../../shared/draftPages'
import { idTypes } from '../../utils/idTypes'
import { registration } from './pages'
import { GetRegistrationObject } from './registrationObject'

const { empty } = registration.draft
const row = (id: string, name = '') => ({ id, name, nameAr: '' })

test('the applicant types what the registry lacks, and nothing else that was typed is sent', () => {
  const { way, answers } = wayOf(registration, {
    ...empty,
    nationality: row('107', 'Jordan'),
    idType: row(idTypes.nationalId),
    cspdInfo: registryRecord({
      ...{ FirstNameAr: 'رنا', SecondNameAr: 'سامي', FamilyNameAr: 'عودة' },
      ...{ FirstNameEn: 'Rana', SecondNameEn: 'Sami', Gender: '2', DateOfBirth: '05/03/1990' },
    }),
    // The first name was typed while the registry had no record.
    personalInfo: { ...empty.personalInfo, firstNameEn: 'Rania', familyNameEn: 'Odeh' },
  })
  const page = way.find(({ name }) => name === 'CustomerInfo')
  expect(page?.asked.map(({ name }) => name)).toEqual([
    'personalInfo.thirdNameEn',
    'personalInfo.familyNameEn',
    'personalInfo.thirdNameAr',
    'personalInfo.expiryDate',
  ])
  expect(GetRegistrationObject(answers)).toMatchObject({
    firstNameFront: 'Rana',
    thirdNameFront: '',
    lastNameFront: 'Odeh',
    lastNameBack: 'عودة',
  })
})
