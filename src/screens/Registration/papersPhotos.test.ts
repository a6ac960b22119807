import { expect, test } from 'vitest'
import { sidesOf } from './papersPhotos'

const row = (id: string, name = '') => ({ id, name, nameAr: '' })
const [jordanian, palestinian] = [row('107', 'Jordan'), row('233', 'Palestinian')]
const [syrian, egyptian] = [row('207', 'Syrian Arab Republic'), row('63', 'Egypt')]
const more = row('1')

test.each([
  ['a card that is read', jordanian, '777', null, 'front back'],
  ['a card with a passport as additional document', jordanian, '777', more, 'front back more'],
  ['a card of the Gaza strip', palestinian, '333', null, 'front back'],
  ['a Syrian passport', syrian, '888', more, 'front back more'],
  ['any other passport', egyptian, '888', more, 'front more'],
  ['a refugee’s card', syrian, '666', null, 'front'],
  ['the card of a Jordanian woman’s child', egyptian, '444', null, 'front back'],
  ['another country’s national card', egyptian, '777', null, 'front'],
])('%s needs the right photos', (_, nationality, id, additionalDocs, sides) => {
  const names = {
    frontIdImage: 'front',
    backIdImage: 'back',
    additionalDocfrontIdImage: 'more',
  }
  const papers = { nationality, idType: row(id), additionalDocs }
  const taken = sidesOf({ ...papers, isResidance: '1', permanentCountry: '' })
  expect(taken.map((side) => names[side]).join(' ')).toBe(sides)
})
