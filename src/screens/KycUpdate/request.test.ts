import { expect, test } from 'vitest'
import type { RequiredFieldsKYC } from '../../services/kycInquiry'
import { registryRecord } from '../../services/registration'
import { wayOf } from '../../shared/draftPages'
import { draftOf } from '../../shared/useDraft'
import { fillUpdateKycFlowForm, type UpdateKycFlowForm } from '../../store/kycUpdate'
import { NO, YES } from '../../store/registration'
import { identityFields } from './asked'
import { beginUpdate } from './beginUpdate'
import { needsNoForm, firstCaptureScreen } from './captures'
import { initialUpdate } from './inquiry'
import { kycUpdate } from './pages'
import { requestOf, type KycUpdateRequest } from './request'

const known = {
  Nationality: 'Jordan',
  IsResidence: 'true',
  IDType: 'National ID',
  IDTypeCode: '777',
  FirstNameEn: 'Lina',
  MotherName: 'Fatima',
  idenCard: 'JOR00019',
  PassportNumber: '',
  Address_City: 'Amman',
  IsWorking: 'True',
  jobTitle: 'Designer',
  SourceOfIncome: '',
  GrossMonthlyIncome: '850',
  OtherNationality: 'false',
  PEP: '1',
  PEPDesc: '3',
}
const foreign = { Nationality: 'Egypt', IDType: 'Passport ID', PassportNumber: 'A274' }

/** An update in which the server requires the fields `asked`, and allows to edit those of `open`. */
function updateOf(asked: string[], own: Record<string, string> = {}, open: string[] = []) {
  const inquiry: RequiredFieldsKYC = {
    FieldDate: Object.entries({ ...known, ...own })
      .concat(asked.filter((name) => !(name in known)).map((name) => [name, '']))
      .map(([FeildName, Value]) => ({
        FeildName,
        Value,
        RequiresUpdate: asked.includes(FeildName) ? '1' : open.includes(FeildName) ? '3' : '0',
      })),
    RequestNum: 'R1',
    ContractStatus: '4',
    RequiresID: '0',
  }
  return initialUpdate(inquiry, null)
}

const retired = { isWorking: NO, incomeSource: 'Pension', grossIncome: '400' }

test.each<
  [string, UpdateKycFlowForm, (now: UpdateKycFlowForm) => object, Partial<KycUpdateRequest>]
>([
  [
    'keeps what the server didn’t ask for',
    updateOf(['MotherName']),
    ({ identity }) => ({ identity: { ...identity, MotherName: 'Huda' } }),
    {
      motherName: 'Huda',
      firstNameEN: 'Lina',
      documentNumber: 'JOR00019',
      address_city: 'Amman',
      IsWork: '1',
      SourceOfIncome: 'working',
      otherNationality: '',
      PEPDesc: '3',
      extraDoc: '',
      requestNum: 'R1',
    },
  ],
  [
    'keeps what was asked for without a field to answer in',
    updateOf(['idenCard', 'Nationality', 'PEPDesc'], { PEP: '0', PEPDesc: '0' }),
    () => ({}),
    { documentNumber: 'JOR00019', pep: '0', PEPDesc: '0' },
  ],
  [
    'keeps an editable name on a page without required fields',
    updateOf(['Address_City'], {}, ['FirstNameEn']),
    ({ customerAddress }) => ({ customerAddress: { ...customerAddress, city: '2' } }),
    { firstNameEN: 'Lina', address_city: '2' },
  ],
  [
    'takes from the form what the registry leaves out',
    updateOf(['FirstNameEn', 'MotherName']),
    ({ identity }) => ({
      identity: { ...identity, MotherName: 'Huda' },
      cspdInfo: registryRecord({ FirstNameEn: 'Leena', DateOfBirth: '15/05/1990' }),
    }),
    { firstNameEN: 'Leena', motherName: 'Huda', documentNumber: 'JOR00019' },
  ],
  [
    'keeps a stored name that the registry lacks',
    updateOf(['UPLOADIDIMAGE'], { SecondNameEn: 'Sami' }),
    () => ({ cspdInfo: registryRecord({ FirstNameEn: 'Leena', FamilyNameEn: 'Haddad' }) }),
    { firstNameEN: 'Leena', secondNameEN: 'Sami', lastNameEN: 'Haddad' },
  ],
  [
    "has a foreigner's passport number instead of a card's",
    updateOf(['PassportNumber'], foreign),
    ({ identity }) => ({ identity: { ...identity, PassportNumber: 'B300' } }),
    { documentNumber: 'B300', passportNumber: '' },
  ],
  [
    'has the additional document of a Jordanian abroad who holds a passport',
    updateOf(['OtherDoc_IMGBK_PATH'], { ...foreign, Nationality: 'Jordan', IsResidence: 'false' }),
    () => ({ additionalDocs: { id: '4' } }),
    { otherDoc_IMGBK_PATH: '4' },
  ],
  [
    'leaves the work as it is beside a new gross income',
    updateOf(['GrossMonthlyIncome']),
    ({ incomeInfo }) => ({ incomeInfo: { ...incomeInfo, grossIncome: '900' } }),
    { grossMonthlyIncome: '900', jobTitle: 'Designer', IsWork: '1' },
  ],
  [
    'has no work for a retired holder',
    updateOf(['jobTitle']),
    ({ workInfo }) => ({ workInfo: { ...workInfo, ...retired } }),
    {
      IsWork: '0',
      jobTitle: 'UNEMPLOYED',
      SourceOfIncome: 'Pension',
      otherIncomeSource: 'N/A',
      grossMonthlyIncome: '400',
      work_AddressCountry: '',
    },
  ],
  [
    'has the political position',
    updateOf(['PEP']),
    ({ additionalInfo }) => ({
      additionalInfo: { ...additionalInfo, hasPolitical: YES },
      PEPDesc: '2',
    }),
    { pep: '1', PEPDesc: '2' },
  ],
])('the request %s', (_, update, answers, expected) =>
  expect(requestOf(wayOf(kycUpdate, { ...update, ...answers(update) }).answers)).toMatchObject(
    expected,
  ),
)

test.each([
  ['a Jordanian whose name is asked for', updateOf(['FirstNameEn']), 'ScreenRegistationCameraKYC'],
  [
    'a Jordanian whose card photos are required',
    updateOf(['UPLOADIDIMAGE']),
    'ScreenRegistationCameraKYC',
  ],
  [
    'a foreigner whose document photos are required',
    updateOf(['UPLOADIDIMAGE'], foreign),
    'ScreenRegistationCameraKYC',
  ],
  [
    'a Jordanian abroad with another document',
    updateOf(['OtherDoc_IMGFRNT_PATH'], { IsResidence: '0' }),
    'DocumentsReaderKYC',
  ],
  [
    'a selfie beside a name',
    updateOf(['MotherName', 'TAKESELFI']),
    'FaceCameraRegisitrtionCameraKYC',
  ],
  ["a mother's name", updateOf(['MotherName']), 'Fillinformation'],
])('the first capture screen for %s', (_, update, stop) =>
  expect(firstCaptureScreen(update)).toBe(stop),
)

test('a name that the holder never had may stay empty', () => {
  const names = { FirstNameEn: 'Lina', FirstNameAr: '', LastNameAr: '' }
  const update = updateOf(['MotherName'], names, Object.keys(names))
  const required = identityFields(update).filter(({ isRequired = () => true }) =>
    isRequired(update),
  )
  expect(required.map(({ name }) => name)).toEqual(['identity.FirstNameEn', 'identity.MotherName'])
})

const scanned = { cspdInfo: registryRecord({ FirstNameEn: 'Leena', DateOfBirth: '15/05/1990' }) }

test.each([
  ['a selfie', updateOf(['TAKESELFI']), true],
  ["a foreigner's papers", updateOf(['UPLOADIDIMAGE'], foreign), true],
  ['a selfie beside a name', updateOf(['TAKESELFI', 'MotherName']), false],
  ['a card, with a record to confirm', { ...updateOf(['UPLOADIDIMAGE']), ...scanned }, false],
])('%s: sent without a form is %s', (_, update, isSent) => expect(needsNoForm(update)).toBe(isSent))

test('answers are kept when the server asks for the same again under another number', () => {
  const inquiry = updateOf(['MotherName']).inquiry!
  const navigation = { navigate: () => {} } as never
  beginUpdate(navigation, inquiry)
  draftOf(fillUpdateKycFlowForm).change({ PEPDesc: '2' })
  beginUpdate(navigation, { ...inquiry, RequestNum: 'R2' })
  const { values } = draftOf(fillUpdateKycFlowForm)
  expect(requestOf(values)).toMatchObject({ requestNum: 'R2' })
  expect(values.PEPDesc).toBe('2')
})
