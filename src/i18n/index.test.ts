import { expect, test } from 'vitest'
import { changeLanguage, loadAllTexts, t, type TextKey } from '.'

test('a text is found by its path, in both languages', async () => {
  await loadAllTexts()
  expect(t('General.Permissions.Contacts.requestTitle')).toBe('Contacts')
  expect(t('TapToPay.Let’sgetyousetuptopaywithyourphone.')).toContain('Tap to Pay')
  expect(t('General.NoDataFound', { searchText: '<b> & $1' })).toMatch(/ <b> & \$1$/)
  expect(t('Confirm Your Location!' as TextKey)).toBe('Confirm Your Location!')
  await changeLanguage('ar')
  expect(t('Bills.MyBills')).toMatch(/[ء-ي]/)
})
