import { expect, test, vi } from 'vitest'
import { Sandbox } from '../../sandbox/sandbox'
import { dataOf } from '../services/core/answer'
import { findObstacle } from './findObstacle'
import { firstState } from './paymentState'
import { samples } from './samples'
import { rulesFor } from './rulesFor'

vi.mock('../i18n', () => ({ t: (key: string) => key }))

test.each([
  ['exactly the whole balance', null, 20_250, ''],
  ['a fil more than the balance', null, 20_249, 'TransferMoney.CheckBalance'],
  ['a part and its fee', '10', 10_250, ''],
  ['a part whose fee exceeds the balance', '10', 10_249, 'TransferMoney.CheckBalance'],
  ['the smallest part', '5', 99_000, ''],
  ['less than the smallest part', '4.999', 99_000, 'Bills.between'],
  ['more than is due', '20.001', 99_000, 'Bills.between'],
  ['nothing', '', 99_000, 'Bills.PleaseEnterCorrectAmount'],
])('paying %s', async (_, typed, balance, message) => {
  const bill = samples.BillersPostPaid('', new Sandbox(() => {}).state)
  // The biller's amounts include the fee.
  const amounts = { dueAmnt: '20.250', lower: '5.250', upper: '20.250', feesAmnt: '0.250' }
  Object.assign(bill.BillerPostPaid, amounts)
  const rules = { ...rulesFor(bill), needsBalance: true }
  const state = { ...firstState, quote: dataOf(await rules.quote(bill, ''))!, typed }
  expect(findObstacle(bill, rules, state, balance)).toBe(message)
})
