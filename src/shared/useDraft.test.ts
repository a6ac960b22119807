import { expect, test } from 'vitest'
import { fillIRSettings } from '../store/flowForms'
import { forgetHolder } from '../store/slices'
import { store } from '../store/store'
import { beginDraft, draftOf } from './useDraft'

test('a late answer does not overwrite newer input or a restarted draft', () => {
  const values = () => draftOf(fillIRSettings).values
  beginDraft(fillIRSettings)
  const page = draftOf(fillIRSettings)
  page.change({ firstName: 'Huda' })
  page.change(({ firstName }) => ({
    lastName: 'Salem',
    ...(firstName ? {} : { firstName: 'Found' }),
  }))
  expect(values()).toEqual({ firstName: 'Huda', lastName: 'Salem' })

  beginDraft(fillIRSettings, { firstName: 'Ana' })
  page.change({ lastName: 'Late' })
  expect(values()).toEqual({ firstName: 'Ana' })

  const own = draftOf(fillIRSettings)
  store.dispatch(forgetHolder())
  own.change({ lastName: 'Late' })
  expect(values()).toEqual({})
})
