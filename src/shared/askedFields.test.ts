import { expect, test } from 'vitest'
import { recordsOf, type AskedField } from './askedFields'
import { findWrong } from './formState'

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
