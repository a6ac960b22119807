import { beforeEach, expect, test, vi } from 'vitest'
import { changeAmountText, validateAmount, validateAmountWithoutBalance } from './typedAmounts'

vi.mock('../i18n', () => ({ t: (key: string) => key }))

let separator = '.'
vi.mock('../platform/decimalSeparator', () => ({ decimalSeparator: () => separator }))
beforeEach(() => void (separator = '.'))

const wrong = 'CorporateFlow.PleaseEnterCorrectAmount'
const tooMuch = 'TransferMoney.CheckBalance'

test.each([
  // typed, balance, cleaned, message
  ['12.5', '12.5', '12.5', ''],
  ['12.501', 12.5, '12.501', tooMuch],
  ['0.001', undefined, '0.001', tooMuch],
  ['99999', '', '99999', ''],
  ['5', 'unknown', '5', ''],
  ['١٢٫٥', '', '12.5', ''],
  ['١٬٢٣٤٫٥', '', '1234.5', ''],
  ['1,234.5', '', '1234.5', ''],
  ['1,000,000', '', '10000', ''],
  ['12،5', '', '12.5', ''],
  ['12,', '', '12.', ''],
  ['1,000', '', '1000', ''],
  ['0,500', '', '0.500', ''],
  ['JD. 50', '', '50', ''],
  ['د.أ 12.500', '', '12.500', ''],
  ['JOD .5', '', '0.5', ''],
  ['12.5,', '', '12.5', ''],
  ['5', NaN, '5', ''],
  ['123456.7891', '', '12345.789', ''],
  ['1.5.', '', '1.5', ''],
  ['1.5.75', '', '1.5', ''],
  ['.', '', '0.', ''],
  ['.1234', '', '0.123', ''],
  ['05.5', '', '5.5', ''],
  ['007', '', '7', ''],
  ['0', '', '0', wrong],
  ['0.0', '', '0.0', ''],
  ['', '', '', wrong],
  ['abc', '', '', wrong],
])('%s with the balance %s becomes "%s" %s', (typed, balance, number, errorMsg) => {
  expect(validateAmount(typed, balance)).toEqual({ number, errorMsg, isError: errorMsg !== '' })
})

test('the limits of digits can be set, and without a balance no amount is too large', () => {
  expect(validateAmountWithoutBalance('1234567890.125', 0, 10, 2)).toEqual({
    number: '1234567890.12',
    errorMsg: '',
    isError: false,
  })
})

test.each([
  ['12.5', '12.'],
  ['١٢٫٥', '12.'],
  ['850,5', '850.'],
  ['1,500', '1500'],
  ['12,500.75', '12500.'],
  ['123456', '12345'],
])('%s typed or pasted as a whole amount is %s', (typed, number) => {
  expect(validateAmountWithoutBalance(typed, '', 5, 0).number).toBe(number)
})

const empty = { shown: '', value: '', typed: '' }

test.each([
  // typed, decimals, shown, amount
  ['1,500', 0, '1500', '1500'],
  ['1،50', 0, '1,50', '1'],
  ['1,500,000', 0, '1500000', '1500000'],
  ['1,5000', 0, '15000', '15000'],
  ['12.75', 0, '12', '12'],
  ['12.', 0, '12.', '12'],
  ['0,500', 0, '0', '0'],
  ['1,500', 3, '1500', '1500'],
  ['1,50', 3, '1.50', '1.50'],
  ['1,234.5', 2, '1234.5', '1234.5'],
  ['1,50', 2, '1.50', '1.50'],
  ['1,500', 2, '1500', '1500'],
  ['1.5.7', 3, '1.57', '1.57'],
])('%s typed key by key with %s decimals shows "%s" and is %s', (typed, decimals, shown, value) => {
  const text = [...typed].reduce(
    (before, key) => changeAmountText(before, before.shown + key, 7, decimals),
    empty,
  )
  expect(text).toMatchObject({ shown, value })
})

test.each([
  ['1,500', '1.500'],
  ['12,5', '12.5'],
  ['1,234.5', '1234.5'],
])('%s is %s where decimals are written with a comma', (typed, number) => {
  separator = ','
  expect(validateAmountWithoutBalance(typed).number).toBe(number)
})

test.each([
  ['12345', '129345'],
  ['12345.678', '12345.9678'],
  ['12345.678', '912345.678'],
])('a digit more in %s, as in %s, is ignored', (shown, next) => {
  const before = { shown, value: shown, typed: shown }
  expect(changeAmountText(before, next)).toEqual(before)
})

test.each([
  // pasted, decimals, amount
  ['12.500 JOD', 3, '12.500'],
  ['١٢٫٥ دينار أردني', 3, '12.5'],
  ['350.75', 0, '350'],
  ['500 fils', 3, '20'],
  ['٥٠٠ فلس', 3, '20'],
  ['12 دينار و 500 فلس', 3, '20'],
  ['$50', 3, '20'],
  ['1,000,000', 3, '20'],
])('"%s" pasted over 20 with %s decimals is %s', (pasted, decimals, value) => {
  const before = { shown: '20', value: '20', typed: '20' }
  expect(changeAmountText(before, pasted, 5, decimals)).toMatchObject({ shown: value, value })
})
