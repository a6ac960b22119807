import { expect, test } from 'vitest'
import { wayOf } from '../../shared/draftPages'
import { bodyOf } from './body'
import { initialUpdate, rowNamed } from './known'
import { clearRequiredFields, classicUpdate } from './pages'

const row = (Value: string, Txt: string) => ({ Value, Txt })
const lists = {
  nationalities: [row('JOR', 'Jordan'), row('EGY', 'Egypt')],
  countries: [row('JOR', 'Jordan'), row('SSD', 'South Sudan'), row('SDN', 'Sudan')],
  natures: [row('8', 'Engineering'), row('Retired', 'Retired')],
  cities: [{ CityID: '1', CityDesc: 'Amman' }],
}

/** An update of a record. A star marks the fields for which the server requires a new value. */
const update = (IDType: string, RequiresID: string, fields: Record<string, string> = {}) => {
  const record = { workAddress: 'Mecca Street', address: 'Rainbow Street', IDType, ...fields }
  const FieldDate = Object.entries(record).map(([name, Value]) => ({
    FeildName: name.replace('*', ''),
    Value,
    RequiresUpdate: name.endsWith('*') ? '1' : '0',
  }))
  const inquiry = { FieldDate, RequestNum: '7', ContractStatus: '4', RequiresID }
  return clearRequiredFields(initialUpdate(inquiry, lists, '0790000001'))
}

test.each([
  ['Sudan', 'SDN'],
  ['south', 'SSD'],
  ['JOR', 'JOR'],
  ['', undefined],
])('the country "%s" is %s', (stored, code) =>
  expect(rowNamed(lists.countries, 'Txt', stored)?.Value).toBe(code),
)

test.each([
  ['National ID', '1', {}, 'Card Personal Confirm Additional'],
  ['National ID', '0', {}, 'Additional'],
  ['National ID', '0', { 'FirstNameEn*': 'Lina' }, 'Personal Additional'],
  ['Passport ID', '0', {}, 'Personal Confirm Additional'],
  ['Passport ID', '1', {}, 'Document Personal Confirm Additional'],
  ['Passport ID', '1', { 'TAKESELFI*': '1' }, 'Document Confirm Additional'],
])('%s, photos %s, %o: the way is %s', (type, photos, fields, expected) => {
  const names = wayOf(classicUpdate, update(type, photos, fields)).way.map(({ name }) => name)
  const stops = names.flatMap(
    (name) => /Card|Document|Personal|Confirm(?=Live)|Additional/.exec(name)?.[0] ?? [],
  )
  expect(stops.join(' ')).toBe(expected)
})

test('fields that the server doesn’t require are sent unchanged, and no value is invented', () => {
  const form = update('Passport ID', '0', {
    PassportNumber: 'A1',
    idenCard: 'A1',
    PassportExpiry: '31/12/2030',
    PlaceofBirth: 'Sudan',
    'city*': 'Amman',
    workNature: 'Fishery',
    jobTitle: 'Fisher',
    PEP: 'Minister',
  })
  expect(bodyOf(form)).toMatchObject({
    addressStreet: 'Rainbow Street',
    workAdress: 'Mecca Street',
    addressCity: '',
    placeOfBirth: 'SDN',
    documentNumber: 'A1',
    documentExpiry: '31/12/2030',
    pep: 'Minister',
    natureOfWork: 'Fishery',
    jobTitle: 'Fisher',
    gender: '',
    requestNum: '7',
    hasBankAccount: '1',
  })
  expect(bodyOf(form)).not.toHaveProperty('idimagepath')
  const PersonalInformation = { ...form.PersonalInformation, passportNumber: 'B2' }
  expect(bodyOf({ ...form, PersonalInformation })).toMatchObject({
    passportNumber: 'B2',
    documentNumber: 'B2',
  })
})

test('a record without a national number keeps its document number', () =>
  expect(bodyOf(update('National ID', '0', { idenCard: 'A1' })).documentNumber).toBe('A1'))

test.each([
  ['0', '0', ''],
  ['1', '1', ''],
  ['Minister', '1', 'Minister'],
])('the political position "%s"', (PEP, isPEP, politicalRepresentative) =>
  // "0" must not be kept as the name of a position.
  expect(update('National ID', '0', { PEP }).additionalInformation).toMatchObject({
    isPEP,
    politicalRepresentative,
  }),
)
