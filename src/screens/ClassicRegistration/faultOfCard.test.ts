import { beforeAll, expect, test } from 'vitest'
import { loadAllTexts } from '../../i18n'
import { dayText, jordanNow } from '../../utils/dates'
import { faultOfCard } from './faultOfCard'

beforeAll(loadAllTexts)

const today = jordanNow()
const coming = dayText(today.add(1, 'day'))

test.each([
  ['a valid card', {}, undefined],
  ['a holder who is 18 today', { birthOfDate: dayText(today.subtract(18, 'year')) }, undefined],
  [
    'a holder who will be 18 tomorrow',
    { birthOfDate: dayText(today.subtract(18, 'year').add(1, 'day')) },
    'Incorrect Birth Date',
  ],
  ['a card that expires today', { ExpiryDate: dayText(today) }, 'Incorrect Expiry Date'],
  ['the back of another card', { NationalNumber: '9962041235' }, 'The image is incorrect'],
])('%s: the error is %s', (_, own, title) => {
  const back = {
    NationalNumber: '9851012345',
    birthOfDate: '12/04/1985',
    ExpiryDate: coming,
    ...own,
  }
  expect(faultOfCard({ nationalId: '9851012345' }, back)?.title).toBe(title)
})
