import { expect, test } from 'vitest'
import { loadAllTexts, t } from '../../../i18n'
import { checkRecipient } from './checkRecipient'

const ownWallet = '0790000001'

test('a recipient is checked while it is typed', async () => {
  await loadAllTexts()
  const wrongNumber = t('General.Errors.PleaseEnterACorrectMobileNumber')
  const ownNumber = t('RequestMoney.OwnWallet')

  const cases = [
    // Numbers in all their forms, and how much the field then takes
    ['0791234567', {}, '0791234567', '', 10],
    ['٠٧٩١٢٣٤٥٦٧', {}, '0791234567', '', 10],
    ['781234567', {}, '781234567', '', 9],
    ['962771234567', {}, '962771234567', '', 12],
    ['00962771234567', {}, '00962771234567', '', 14],
    ['079 123-4567', {}, '0791234567', '', 10],
    ['+962 79 123 4567', {}, '962791234567', '', 12],
    ['079123456', {}, '079123456', wrongNumber, 10],
    ['0761234567', {}, '0761234567', wrongNumber, 10],
    // A foreign number that begins like a local one
    ['79123456789', {}, '79123456789', wrongNumber, 9],
    // The holder's own wallet
    ['0790000001', { ownWallet }, '0790000001', ownNumber, 10],
    ['00962790000001', { ownWallet }, '00962790000001', ownNumber, 14],
    ['+962 (0)79 000 0001', { ownWallet }, '9620790000001', ownNumber, 13],
    ['0790000002', { ownWallet }, '0790000002', '', 10],
    // Aliases
    ['ab', {}, 'ab', 'please enter correct nickname', 10],
    ['salary-of-june', {}, 'salaryofjune', 'please enter correct nickname', 10],
    ['ab.c', {}, 'abc', '', 10],
    [' leila12345\u200e', {}, 'leila12345', '', 10],
    ['ab', { isNumber: true }, '', '', 14],
    ['سارة', {}, undefined, '', 14],
    ['06 581 2345', { isSubscription: true }, '065812345', '', Infinity],
    ['', {}, '', '', 14],
  ] as const
  for (const [typed, rules, value, error, maxLength] of cases)
    expect({ typed, ...checkRecipient(typed, rules) }).toEqual({ typed, value, error, maxLength })
})
