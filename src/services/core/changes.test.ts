import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { demo, openTestClient } from '../../../sandbox/testClient'
import { settings } from '../../settings'
import { UpdateDisturbMode } from '../accountUpdateServices'
import {
  ChangeAlias,
  getWalletAliases,
  VQ_AliasAdd_SendOTP,
  VQ_AliasTerminate,
  VQ_SetAliasAsDefaultNotification,
} from '../aliases'
import { ChangeRudazaCardStatus, getPrepaidCards, keyOf, limitServices } from '../cards'
import { VQ_CliqServiceUnRegister, VQ_CliqServiceUnRegisterSendOTP } from '../cliqServices'
import { AddToFavorite, EditFavorite, getFavourites, RemoveFromFavorite } from '../favourites'
import {
  answerRequest,
  closeRequest,
  getBlockList,
  getReceivedRequests,
  getSentRequests,
  removeMember,
  unblockRequester,
} from '../moneyRequests'
import { DeleteNotifications, GetNotifications, UpdateNotifications } from '../notifications'
import {
  CancelRemittance,
  DeleteRemittanceRecipient,
  getRecipients,
  getRemittances,
  ModifyRemittance,
  type IRRecipient,
} from '../remittances'
import { done, mapAnswer, unknown, type Answer } from './answer'
import { changes, onChange, shows } from './changes'
import { setPrivateToken, setSecureWalletID } from './deviceStorage'
import { setShownWalletSource } from './shownWalletID'
import { RenewToken } from './tokens'

beforeEach(() => void vi.useFakeTimers({ toFake: ['setTimeout', 'Date'] }))
// By then nothing is held any more.
afterEach(() => vi.advanceTimersByTimeAsync(30_000))

test('a change is read again at once and 20 s later, and holds for 30 s', async () => {
  const times: unknown[] = []
  const start = Date.now()
  onChange((topics, isLate) => void times.push([Date.now() - start, topics, isLate]))
  const old = { isFrozen: false }
  const getCard = shows(['cards'], async () => done(old))
  const freeze = changes(
    ['cards'],
    async () => done(undefined),
    () => getCard.hold((card) => ({ ...card, isFrozen: true })),
  )
  await freeze()
  expect(await getCard()).toMatchObject({ data: { isFrozen: true } })
  await vi.advanceTimersByTimeAsync(30_000)
  expect(await getCard()).toMatchObject({ data: old })
  expect(times).toEqual([
    [0, ['cards'], false],
    [20_000, ['cards'], true],
    // An answer came without the change, so it may have been undone.
    [30_000, ['cards'], true],
  ])
  // Without an answer nobody knows what became of the card.
  await freeze()
  await changes(['cards'], async () => unknown)()
  expect(await getCard()).toMatchObject({ data: old })
})

test('a change that is answered after a sign-out is not held for the next holder', async () => {
  let holder = 'Leila'
  setShownWalletSource(() => holder)
  const getCliq = shows(['walletRecord'], async () => done({ isMember: false }))
  const join = changes(
    [],
    async () => {
      holder = 'Sami'
      return done(undefined)
    },
    () => getCliq.hold(() => ({ isMember: true })),
  )
  await join()
  expect(await getCliq()).toMatchObject({ data: { isMember: false } })
  setShownWalletSource(() => undefined)
})

let middleware: Awaited<ReturnType<typeof openTestClient>>
beforeAll(async () => {
  middleware = await openTestClient()
  settings.API_URL = `${middleware.url}/api/`
})
afterAll(() => middleware.close())

/** Sends the SMS code that confirms a change. */
async function codeFor(purpose: 'alias' | 'cliq') {
  await (purpose === 'alias' ? VQ_AliasAdd_SendOTP() : VQ_CliqServiceUnRegisterSendOTP())
  return (await middleware.state()).sentCodes[demo.number]![purpose]!.code
}
async function resultOf<Data>(call: Promise<Answer<Data>>) {
  const answer = await call
  if (answer.outcome !== 'done') throw new Error(JSON.stringify(answer))
  return answer.data
}

const cards = () => getPrepaidCards({ Status: '0' })
const card = async () => keyOf((await resultOf(cards()))![0]!)
const limits = async () => limitServices.DebitCard.read(await card())
const contactless = async () => limitServices.DebitCard.readContactless(await card())
const saved = async () => resultOf(getFavourites())
// A new one gets its id from the server.
const favourites = async () =>
  mapAnswer(await getFavourites(), (all) => all.map(({ requestId: _, ...row }) => row))
const inbox = () =>
  GetNotifications({
    Sort: 'Descedning',
    startDate: null,
    endDate: null,
    FilterofOptions: 0,
    NotificationType: '',
    language: 1,
  })
const open = { isHistory: '0' }
const profile = async () =>
  mapAnswer(await RenewToken(), ({ coreLogin, rudazaLogin }) => ({
    ...coreLogin,
    cliq: rudazaLogin?.data.cliqServiceInfo?.isCliqRegistered,
  }))
const wishes = { walletId: demo.number, isSlience: true, isAllowToSend: false }
const limit = { InternetOrMail: '', PeriodCode: '1', AmountType: 20 }

type Call = () => Promise<Answer<unknown>>
test.each<[string, Call, Call]>([
  ['a frozen card', cards, async () => ChangeRudazaCardStatus({ ...(await card()), Status: '3' })],
  [
    'a lowered limit',
    limits,
    async () =>
      limitServices.DebitCard.write({
        ...(await card()),
        ...limit,
        TransTypeCode: '1',
        MaxAmount: 50,
        RecoredCode: '77861',
      }),
  ],
  [
    'a contactless limit',
    contactless,
    async () =>
      limitServices.DebitCard.writeContactless({
        ...(await card()),
        AmountCumulativePerDay: 30,
        MaxAmount: 10,
        RecoredCode: '77865',
      }),
  ],
  ['a notification setting', profile, () => UpdateDisturbMode(wishes)],
  [
    'the end of CliQ',
    profile,
    async () => VQ_CliqServiceUnRegister({ OTP: await codeFor('cliq') }),
  ],
  [
    'a renamed alias',
    getWalletAliases,
    async () =>
      ChangeAlias({ Alias_Old: 'LEILAH', Alias_New: 'LEILA5', OTP: await codeFor('alias') }),
  ],
  [
    'a default alias',
    getWalletAliases,
    async () => VQ_SetAliasAsDefaultNotification({ Alias: 'LEILAH', OTP: await codeFor('alias') }),
  ],
  [
    'a deleted alias',
    getWalletAliases,
    async () => VQ_AliasTerminate({ Alias: 'LEILAH', OTP: await codeFor('alias') }),
  ],
  ['a new favourite', favourites, () => AddToFavorite([{ contact: '0790000009', favType: '1' }])],
  [
    'a removed favourite',
    favourites,
    async () => {
      const { favType, billerNumber, serviceType } = (await saved()).at(-1)!
      return RemoveFromFavorite({ favType, contact: '', billerNumber, serviceType })
    },
  ],
  [
    'a renamed bill',
    favourites,
    async () => {
      const { favoriteContent, ...bill } = (await saved()).find(({ favType }) => favType === '2')!
      return EditFavorite({ ...bill, contact: favoriteContent, billName: 'Sea flat' })
    },
  ],
  ['a closed request', () => getSentRequests(open), () => closeRequest({ RequestID: '60388' })],
  [
    'a removed member',
    () => getSentRequests(open),
    () => removeMember('60340', '603403', '0790000004'),
  ],
  [
    'a declined request',
    () => getReceivedRequests(open),
    () => answerRequest({ Status: '2', RecieverRecordID: '604121' }),
  ],
  [
    'an unblocked person',
    getBlockList,
    () => unblockRequester({ RecieverRecordID: '584', RequesterWalletID: '0790000007' }),
  ],
  [
    'a read notification',
    inbox,
    async () => UpdateNotifications([(await resultOf(inbox()))[0]!.reqId]),
  ],
  [
    'a deleted notification',
    inbox,
    async () => DeleteNotifications([(await resultOf(inbox()))[0]!.reqId]),
  ],
  [
    'a cancelled remittance',
    getRemittances,
    () => CancelRemittance({ CancelReasonCode: '1', RefID: '88120' }),
  ],
  [
    'a corrected name',
    getRemittances,
    () =>
      ModifyRemittance({
        RefID: '88120',
        RecieverFirstName: 'Muna',
        RecieverMidName: '',
        RecieverLastName: 'Adel',
      }),
  ],
  [
    'a removed recipient',
    getRecipients,
    async () => {
      const [{ Country_Iso_code, WU_TEMPLATEID, ...saved }] = (await resultOf(getRecipients()))
        .list as [IRRecipient]
      return DeleteRemittanceRecipient({
        ...saved,
        CountryIsoCode: Country_Iso_code,
        WUTEMPLATEID: WU_TEMPLATEID,
      })
    },
  ],
])('%s stays while the server still answers with what was before', async (_, read, change) => {
  await middleware.reset()
  await setSecureWalletID(demo.number)
  await setPrivateToken((await middleware.signIn(demo)).data.token)
  const before = await resultOf(read())
  const { wallets, moneyRequests, blockedRequesters } = await middleware.state()
  await resultOf(change())
  const after = await resultOf(read())
  expect(after).not.toEqual(before)
  await middleware.send('PATCH', 'sandbox/state', { wallets, moneyRequests, blockedRequesters })
  expect(await resultOf(read())).toEqual(after)
})
