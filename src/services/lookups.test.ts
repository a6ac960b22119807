import { expect, test, vi } from 'vitest'
import { changeLanguage } from '../i18n'
import { done } from './core/answer'
import { getCountries } from './lookups'

const texts: Record<string, string[]> = {
  '1': ['Albania', 'Egypt', 'Jordan'],
  '2': ['ألبانيا', 'مصر', 'الأردن'],
}
vi.mock('./core/bridge', () => ({
  PublicMWBridge: async (_method: string, _name: string, { LanguageID = '' }) =>
    done(['ALB', 'EGY', 'JOR'].map((Value, index) => ({ Value, Txt: texts[LanguageID]![index] }))),
}))

test('in Arabic the lists of the registration have Arabic texts, beside the English ones for the server', async () => {
  await changeLanguage('ar')
  expect(await getCountries()).toMatchObject({
    data: [
      { Txt: 'Jordan', TxtAr: 'الأردن' },
      { Txt: 'Albania', TxtAr: 'ألبانيا' },
      { Txt: 'Egypt', TxtAr: 'مصر' },
    ],
  })
})
