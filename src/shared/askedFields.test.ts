import { expect, test } from 'vitest'
import { recordsOf, type AskedField } from './askedFields'
import { changeField, errorOf, findWrong } from './formState'

type Work = { works: boolean; job: { title: string; address: string } }

const asked: AskedField<Work>[] = [
  {
    name: 'job.title',
    as: 'text',
    title: 'Job',
    required: 'Required!',
    isVisible: ({ works }) => works,
    rules: [(title) => title === 'King' && 'No such job'],
  },
  {
    name: 'job.address',
    as: 'text',
    title: 'Address',
    required: 'Required!',
    isRequired: ({ job }) => job.title === 'Driver',
  },
]

test.each([
  [false, '', '', undefined],
  [true, '', '', 'job.title'],
  [true, 'King', '', 'job.title'],
  [true, 'Cook', '', undefined],
  [true, 'Driver', '', 'job.address'],
  [true, 'Driver', 'Amman', undefined],
])('works: %s, as "%s" in "%s": asks for %s', (works, title, address, wrong) =>
  expect(findWrong(recordsOf(asked), { works, job: { title, address } })).toBe(wrong),
)

test('an emptied number is marked wrong on submit only', () => {
  const phone: AskedField<{ phone: string }> = {
    name: 'phone',
    as: 'phone',
    title: 'Phone',
    required: 'Required!',
    rules: [(number) => number.length < 10 && 'Too short'],
  }
  const fields = recordsOf([phone])
  const errorAfter = (typed: string) =>
    errorOf(
      fields,
      changeField(fields, { values: { phone: '079' }, marks: {} }, 'phone', typed),
      'phone',
    )
  expect([errorAfter('07'), errorAfter('')]).toEqual(['Too short', ''])
  expect(findWrong(fields, { phone: '' })).toBe('phone')
})
