import { expect, test } from 'vitest'
import { wayOf } from '../../../shared/draftPages'
import type { UserSettings } from '../../../store/accountSlices'
import { fillRequestCreditCard, type RequestCreditCardForm } from '../../../store/flowForms'
import { OTHER_COMPANY, questionnaire } from './pages'
import { requestOf } from './request'

const row = (Value: string, Txt = '') => ({ Value, Txt })
type Case = [string, Partial<RequestCreditCardForm>, Partial<ReturnType<typeof requestOf>>]

test.each<Case>([
  [
    'what a "Yes" asks for',
    { haveBankCommitments: row('1'), bankPayment: '100' },
    { haveBankCommitments: '1', BankmonthlyCommitmentVal: '100' },
  ],
  [
    'nothing that a later "No" took back',
    { haveBankCommitments: row('2'), bankPayment: '100' },
    { haveBankCommitments: '0', BankmonthlyCommitmentVal: '0' },
  ],
  [
    'no shop with a delivery',
    { deliveryMethod: row('2'), deliveryShop: row('7') },
    { deliverymethod: '2', DeliveryShopID: '1' },
  ],
  [
    'the name of a company that is not in the list',
    { companyName: row(OTHER_COMPANY, 'Other'), companyNameOther: 'Olive Press' },
    { CompanyName: 'Olive Press' },
  ],
])('an application has %s', (_, typed, sent) => {
  const { answers } = wayOf(questionnaire, { ...fillRequestCreditCard.empty, ...typed })
  expect(requestOf(answers, {} as UserSettings, ['', ''])).toMatchObject(sent)
})
