import { expect, test } from 'vitest'
import { changeLanguage, counted, loadAllTexts, t, type TextKey } from '.'

test('a text is found by its path, in both languages', async () => {
  await loadAllTexts()
  expect(t('General.Permissions.Contacts.requestTitle')).toBe('Contacts')
  expect(t('TapToPay.Let’sgetyousetuptopaywithyourphone.')).toContain('Tap to Pay')
  expect(t('General.NoDataFound', { searchText: '<b> & $1' })).toMatch(/ <b> & \$1$/)
  expect(t('Confirm Your Location!' as TextKey)).toBe('Confirm Your Location!')
  await changeLanguage('ar')
  expect(t('Bills.MyBills')).toMatch(/[ء-ي]/)
})

test('a noun takes the form of its number', async () => {
  await loadAllTexts()
  const counts = [0, 1, 2, 3, 10, 11, 100, 103]
  const shown = () =>
    counts.map((count) => counted('Transactions.Count', count).replace(/\d+ /, ''))
  await changeLanguage('en')
  expect(shown().map((noun) => noun.endsWith('s'))).toEqual(counts.map((count) => count !== 1))
  await changeLanguage('ar')
  const [many, few] = ['حركة', 'حركات']
  expect(shown()).toEqual([many, 'حركة واحدة', 'حركتان', few, few, many, many, few])
})
