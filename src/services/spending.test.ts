import { expect, test, vi } from 'vitest'
import { httpClient } from './core/httpClient'
import { GetCategoriesByType, GetTransactionHistory } from './spending'

vi.mock('./core/httpClient', async (original) => ({
  ...(await original<object>()),
  httpClient: { post: vi.fn() },
}))
const answer = (reply: object) =>
  vi.mocked(httpClient.post).mockResolvedValueOnce({ data: JSON.stringify(reply) })

const paid = { TotalAmount: 12.5, TransactionDetails: [{ ID: '1', Amount: '12.500' }] }

test.each([
  ['a category without a name', { ...paid, Categories: [{ Value: '9' }] }, 12.5],
  ['a chart without values', { ...paid, MetaData: [{ Key: '12-16', Value: null }] }, 12.5],
  ['no total', { TransactionDetails: paid.TransactionDetails }, NaN],
])('a report with %s still tells what was spent', async (_, Debit, TotalAmount) => {
  answer({ IsSuccess: true, Data: { Credit: '', Debit } })
  expect(await GetTransactionHistory(1)).toMatchObject({
    data: { Credit: { TotalAmount: 0 }, Debit: { TotalAmount }, all: [{ ID: '1' }] },
  })
})

test('an unreadable deposit does not hide the expenses', async () => {
  const Credit = { TotalAmount: 5, TransactionDetails: [{ ID: '2' }] }
  answer({ IsSuccess: true, Data: { Credit, Debit: paid } })
  expect(await GetTransactionHistory(1)).toMatchObject({
    data: { Credit: { TotalAmount: 5 }, all: [{ ID: '1' }] },
  })
  answer({ IsSuccess: true, Data: { Credit, Debit: null } })
  expect(await GetTransactionHistory(1)).toEqual({ outcome: 'unknown' })
})

test('a refusal without a reason means that nothing was spent', async () => {
  const side = { TransactionDate: 1, TransactionType: 1 } as const
  answer({ IsSuccess: false })
  expect(await GetCategoriesByType(side)).toMatchObject({ data: { total: '0', groups: [] } })
  answer({ IsSuccess: false, Msg: 'Try later' })
  expect(await GetCategoriesByType(side)).toMatchObject({ message: 'Try later' })
})
