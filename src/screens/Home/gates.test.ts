import { expect, test } from 'vitest'
import { loadAllTexts } from '../../i18n'
import { done, refused, unknown } from '../../services/core/answer'
import type { CreditCardRequestStatus } from '../../services/creditCardServices'
import type { UserSettings } from '../../store/accountSlices'
import { answerTo, cliqGate, type Holder, type Outcome } from './gates'
import { visibleTo, services, type ServiceName } from './serviceTable'

await loadAllTexts()

const outcomeOf = (answer: Outcome) => {
  if ('open' in answer) return [answer.open.route, answer.event].filter(Boolean).join(' ')
  if ('notice' in answer) return `notice ${answer.notice.textTitle}`
  return 'message' in answer ? answer.message.text || 'message' : 'cash'
}

test.each([
  ['false', new Date(2024, 8, 14, 23, 59), true],
  ['false', new Date(2024, 8, 15), false],
  ['0', new Date(2026, 0, 1), false],
  ['', new Date(2026, 0, 1), true],
])('a wallet whose CliQ is "%s" on %s sends money: %s', (IsCliqRegistered, day, isOpen) =>
  expect('open' in cliqGate({ IsCliqRegistered }, day)).toBe(isOpen),
)

type Request = Partial<CreditCardRequestStatus> | null
const noRequest: CreditCardRequestStatus = {
  Status: '',
  CanRequestCCAfter30Days: false,
  SubmitDate: '',
  CardType: '',
  CardLimit: '',
}

const holder = (settings: UserSettings, request: Request = {}): Holder => ({
  settings: { IsActive: true, nationality: 'Jordan', Age: '36', ...settings },
  askCreditCards: async () => done([]),
  place: 'all',
  askRequestStatus: async () => (request ? done({ ...noRequest, ...request }) : unknown),
})
const status = 'CreditCardRequestRevampSlackScreen'

test.each<[string, UserSettings, Request, outcome: string]>([
  ['no request yet', {}, {}, 'CreditCardRequestScreen CreditCardPress'],
  ['an unknown age', { Age: '' }, {}, 'CreditCardRequestScreen CreditCardPress'],
  ['59 years', { Age: '59' }, {}, 'CreditCardRequestScreen CreditCardPress'],
  ['60 years', { Age: '60' }, {}, expect.stringContaining('ages')],
  ['17 years', { Age: '17' }, {}, expect.stringContaining('ages')],
  ['no activity', { IsActive: false }, {}, 'notice cards'],
  [
    'another nationality',
    { IsActive: false, nationality: 'Egypt' },
    {},
    expect.stringContaining('Jordanian'),
  ],
  ['a refusal', {}, { Status: 'Rejected' }, status],
  [
    'an old refusal',
    {},
    { Status: 'Rejected', CanRequestCCAfter30Days: true },
    `${status} CreditCardPress`,
  ],
  ['a request under way', {}, { Status: 'Under Review' }, status],
  ['an unknown state', {}, null, expect.stringContaining('No answer came')],
])('a holder with %s who presses Credit Card', async (_, settings, request, outcome) =>
  expect(outcomeOf(await answerTo('creditCard', holder(settings, request)))).toEqual(outcome),
)

const card = { CardNumber: '5', ExpiryDate: '', NameOnCard: '', Status: '', Program: '' }

test.each([
  ['held', false, done([card]), 'CreditCardRequestScreen'],
  ['refused', true, refused('Not now'), 'CreditCardRequestScreen'],
  ['refused', false, refused('Not now'), 'notice cards'],
  ['lost', true, unknown, expect.stringContaining('No answer came')],
])(
  'a press on Credit Card whose list of cards is %s, in an active wallet: %s',
  async (_, IsActive, cards, outcome) => {
    const asked = {
      ...holder({ IsActive }, { Status: 'Approved' }),
      askCreditCards: async () => cards,
    }
    expect(outcomeOf(await answerTo('creditCard', asked))).toEqual(outcome)
  },
)

test('a wallet under review can only open the scanner', async () => {
  const waiting = holder({ IsActive: false })
  const open: string[] = []
  for (const name of Object.keys(services) as ServiceName[])
    if ('open' in (await answerTo(name, waiting))) open.push(name)
  expect(open).toEqual(['qr'])
})

test('a wallet whose data is under review sends no money abroad from the page of all services', async () => {
  const settings = { walletStatus: { id: '7', stopAppFlag: '0', message: '' } }
  expect(outcomeOf(await answerTo('western', holder(settings)))).toBe('message')
  const home = { ...holder(settings), place: 'home' as const }
  expect(outcomeOf(await answerTo('western', home))).toBe('InternationalRemittancesSlackScreen')
})

test('hidden services are missing for the wallet in the settings only', () => {
  const names = ['vouchers', 'donations', 'qr'] as const
  expect(visibleTo('home', '0790000001', '0790000001')(names)).toEqual(['qr'])
  expect(visibleTo('all', '0790000001', '0790000001')(names)).toEqual(['donations', 'qr'])
  expect(visibleTo('home', '0790000001', '')(names)).toEqual(names)
})
