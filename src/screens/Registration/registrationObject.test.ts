import { expect, test } from 'vitest'
import { registryRecord } from '../../services/registration'
import { wayOf } from '../../shared/draftPages'
import { idTypes } from '../../utils/idTypes'
import { registration } from './pages'
import { GetRegistrationObject } from './registrationObject'

const { empty } = registration.draft
const row = (id: string, name = '') => ({ id, name, nameAr: '' })

test('the applicant is asked for what the registry lacks, and nothing else that was typed is sent', () => {
  const { way, answers } = wayOf(registration, {
    ...empty,
    nationality: row('107', 'Jordan'),
    idType: row(idTypes.nationalId),
    cspdInfo: registryRecord({
      ...{ FirstNameEn: 'Rana', FirstNameAr: 'رنا', FamilyNameAr: 'عودة' },
      ...{ Gender: '2', DateOfBirth: '05/03/1990' },
    }),
    // The middle name was typed while the registry had no record.
    personalInfo: { ...empty.personalInfo, secondNameEn: 'Sami', familyNameEn: 'Odeh' },
  })
  const page = way.find(({ name }) => name === 'CustomerInfo')
  expect(page?.asked.map(({ name }) => name)).toEqual([
    'personalInfo.familyNameEn',
    'personalInfo.expiryDate',
  ])
  expect(GetRegistrationObject(answers)).toMatchObject({
    firstNameFront: 'Rana',
    secondNameFront: '',
    lastNameFront: 'Odeh',
    lastNameBack: 'عودة',
  })
})
