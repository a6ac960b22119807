import { expect, test, vi } from 'vitest'
import { BillersInquiry } from './bills'
import { httpClient } from './core/httpClient'

const post = vi.spyOn(httpClient, 'post')

const figures = { dueAmnt: '12', dueDate: '', lower: '12', upper: '12', allowPart: 'false' }
const Data = Object.entries(figures).map(([key, value]) => ({ key, value }))

test.each([
  [
    { Response: 0, Data },
    { outcome: 'done', data: { ...figures, feesAmnt: '0.0', allowPart: false } },
  ],
  [
    { Response: -1, Msg: 'Paid', Data },
    { outcome: 'refused', message: 'Paid' },
  ],
  [
    { Response: 1, Msg: 'Closed', Data: '' },
    { outcome: 'refused', message: 'Closed' },
  ],
  [{ Response: 1, Data: Data.slice(1, 3) }, { outcome: 'unknown' }],
])('the national network’s %j is read as %j', async (reply, answer) => {
  post.mockResolvedValue({ data: JSON.stringify(reply) })
  const bill = { BillingNo: '0104482193', BillerCode: '101', ServiceType: 'Electricity' }
  expect(await BillersInquiry(bill)).toMatchObject(answer)
})
