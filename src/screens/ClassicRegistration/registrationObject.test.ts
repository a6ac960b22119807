import { expect, test } from 'vitest'
import { registryRecord } from '../../services/registration'
import { recordsOf } from '../../shared/askedFields'
import { wayOf } from '../../shared/draftPages'
import { findWrong } from '../../shared/formState'
import { fillRegistrationForm, type RegistrationForm } from '../../store/classicForms'
import { personalAsked } from './asked/personal'
import { classicRegistration } from './pages'
import { ClassicRegistrationObject } from './registrationObject'

const { empty } = fillRegistrationForm
const row = (Value: string, Txt = Value) => ({ Value, Txt })

const typed = {
  ...empty.PersonalInformation,
  nationalNumber: '9962041235',
  documentNumber: 'RWD41207',
  documentExpiry: '05/03/2032',
  passportNumber: 'A27418356',
  passportExpiry: '21/07/2031',
  firstNameEn: 'Rana',
  familyNameAr: 'عودة',
  gender: '2',
}
const national = { Nationality: row('JOR'), IDType: row('777') }

const send = (own: Partial<RegistrationForm>) =>
  ClassicRegistrationObject(
    wayOf(classicRegistration, { ...empty, PersonalInformation: typed, ...own }).answers,
  )

test.each<[string, Partial<RegistrationForm>, object]>([
  [
    'a card with typed data',
    national,
    {
      isCSPDDown: true,
      idNumberBack: 'RWD41207',
      nationalIDFront: '9962041235',
      cspdDataInfo: { FirstNameEn: 'Rana', Gender: '2', IDExpiryDate: '05/03/2032' },
      lastNameBack: 'عودة',
      deepFaceResult: {},
    },
  ],
  [
    'a passport',
    { Nationality: row('EGY'), IDType: row('888') },
    { idNumberBack: 'A27418356', nationalIDBack: 'A27418356', expiryDateBack: '21/07/2031' },
  ],
  [
    'a refugee from Syria',
    { Nationality: row('SYR'), IDType: row('666') },
    { nationalIDBack: 'RWD41207', expiryDateBack: '01/01/2030', deepFaceResult: '0' },
  ],
  [
    'a retired applicant who no longer holds a position',
    {
      ...national,
      additionalInformation: {
        ...empty.additionalInformation,
        isPEP: '0',
        politicalRepresentative: 'Judge',
      },
      workingInfo: { ...empty.workingInfo, natureOfWork: row('Retired'), jobTitle: 'Judge' },
    },
    {
      additionalInformation: {
        isPEP: false,
        pepRepresentative: '',
        natureOfWork: 'Retired',
        jobTitle: 'Retired',
        workAddressCity: 'Retired',
      },
    },
  ],
])('sends %s', (_, own, sent) => expect(send(own)).toMatchObject(sent))

test('the applicant types the names that the registry lacks, and no other', () => {
  const CSPDDataInfo = registryRecord({ FirstNameAr: 'رنا', FamilyNameAr: 'عودة', Gender: '2' })
  const wrongWith = (names: Partial<typeof typed>) => {
    const form = {
      ...empty,
      ...national,
      CSPDDataInfo,
      PersonalInformation: { ...typed, ...names },
    }
    return findWrong(recordsOf(personalAsked(form)), form)
  }
  expect(wrongWith({})).toBe('PersonalInformation.familyNameEn')
  expect(wrongWith({ familyNameEn: 'Odeh', familyNameAr: '' })).toBeUndefined()
  expect(send({ ...national, CSPDDataInfo })).toMatchObject({
    firstNameFront: 'Rana',
    cspdDataInfo: { FirstNameEn: 'Rana', FamilyNameAr: 'عودة' },
  })
})
