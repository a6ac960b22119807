import { expect, test } from 'vitest'
import { fillSlice } from '../store/slices'
import { draftPages, settle, wayOf } from './draftPages'

const empty = { status: '', company: '', city: '', salary: '', income: '', note: '' }
const table = draftPages({
  draft: fillSlice('application', 'test/application', 'application', empty, empty),
  pages: [
    {
      name: 'Work',
      asked: () => [
        { name: 'status', as: 'own' },
        { name: 'company', as: 'own', isVisible: ({ status }) => status === 'employed' },
        { name: 'city', as: 'own', isVisible: ({ company }) => !!company, dependsOn: ['company'] },
      ],
    },
    {
      name: 'Salary',
      isNeeded: ({ company }) => !!company,
      asked: () => [{ name: 'salary', as: 'own', dependsOn: ['city'] }],
    },
    { name: 'Income', isNeeded: ({ salary }) => !salary },
    { name: 'End' },
  ],
})
const full = {
  ...empty,
  status: 'employed',
  company: 'Voza',
  city: 'Amman',
  salary: '500',
  note: 'x',
}

test.each([
  [full, 'Work Salary End', full],
  // Fields that depend on a hidden answer are hidden too, and their page is skipped.
  [{ ...full, status: 'retired' }, 'Work Income End', { ...empty, status: 'retired', note: 'x' }],
])('the answers of %o lead through %s', (draft, names, answers) => {
  const found = wayOf(table, draft)
  expect(found.way.map(({ name }) => name).join(' ')).toBe(names)
  expect(found.answers).toEqual(answers)
})

test.each([
  [{ company: 'Nour' }, { city: '', salary: '' }],
  [{ company: 'Nour', city: 'Irbid' }, { salary: '' }],
  [{ company: 'Voza' }, {}],
  [{ note: 'y' }, {}],
])('the change %o clears the answers that depend on it', (change, emptied) => {
  const after = { ...full, ...change }
  expect(settle(table, full, after)).toEqual({ ...after, ...emptied })
})
