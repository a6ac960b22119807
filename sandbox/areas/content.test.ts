import { readdirSync, readFileSync } from 'node:fs'
import path from 'node:path'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { secureStorage } from '../../src/services/core/deviceStorage'
import { settings } from '../../src/settings'
import * as cards from '../../src/store/cardSlices'
import * as content from '../../src/store/contentSlices'
import * as creditCards from '../../src/store/creditCardLookups'
import * as payments from '../../src/store/paymentSlices'
import * as registration from '../../src/store/classicLookups'
import { lookups } from '../../src/store/RegistrationLookupsAPI'
import * as remittances from '../../src/store/remittanceSlices'
import { store } from '../../src/store/store'
import { endpointName } from '../endpointName'
import { Sandbox } from '../sandbox'
import { openTestClient } from '../testClient'

let client: Awaited<ReturnType<typeof openTestClient>>
beforeAll(async () => {
  client = await openTestClient()
  settings.API_URL = `${client.url}/api/`
  await client.reset()
  const { data } = await client.signIn()
  await secureStorage.save('privateToken', data.token)
  await secureStorage.save('publicToken', data.token)
})
afterAll(() => client.close())

const src = path.join(__dirname, '..', '..', 'src')
const sources = readdirSync(src, { recursive: true, encoding: 'utf8' })
  .filter((name) => /^(services|store|screens)\b.*(?<!\.test)\.tsx?$/.test(name))
  .map((name) => ({ name, text: readFileSync(path.join(src, name), 'utf8') }))

test('the sandbox has every service and endpoint that the client calls', () => {
  const { services, endpoints } = new Sandbox(() => {})
  const available = new Set([
    ...services.private.keys(),
    ...services.public.keys(),
    ...[...endpoints.keys()].map((endpoint) => endpoint.split(' ')[1]!),
  ])
  const named = sources.flatMap(({ name, text }) => [
    ...text.matchAll(/'(VQ_\w+)'|^[^*\n]*Service\(\s*'(\w+)'/gm),
    ...(name.startsWith('services') ? text.matchAll(/'\/?([A-Z]\w+\/[A-Z][\w/]+)'/g) : []),
  ])
  const missing = named
    .map(([, name, declared = '']) => endpointName(name ?? declared))
    .filter((name) => !available.has(name) && !name.startsWith('MWBridge/'))
  expect(missing).toEqual([])
})

// eslint-disable-next-line @typescript-eslint/no-explicit-any
type Fetch = { reducerPath?: string } & ((arg: any) => any)

const receivers = { ReceiverWalletType: 'M', TransactionType: '205=>TransferMoneyIndividual' }
const lookup = 'Value Txt'
const code = 'Code Description'
const option = 'name nameAr id'
const person = { NationalityCode: '107', isResident: '0' }
const card = 'CardNumber ExpiryDate NameOnCard Status Program'

const lists: [Fetch, members: string, arg?: unknown][] = [
  [content.fetchAllBanares, 'requestId categoryRQid mainImage selectorBannerShownIns'],
  [content.fetchPromotionCategories, 'requestId name mainImage isPro'],
  [
    content.fetchMainPromotions,
    'name description address mainImage extraImage mobileNumber categoryRQid isPro isInMain',
    { categoryId: '', pageSize: 1000 },
  ],
  [content.fetchVoucherPromotions, 'name mainImage'],
  [content.fetchVozaVouchers, 'type amount taxedAmount'],
  [content.fetchTopups, 'voza orange umniah'],
  [content.fetchDigitalVoucherCategories, 'requestId code name digitalVouchers'],
  [content.fetchDigitalVoucherRegions, 'requestId code name'],
  [
    content.fetchDigitalAllVouchers,
    'requestId name description price denominationId mainImage coverImage isAvailable digitalVoucherRegions digitalVoucherProviderRQid',
    { limit: 500 },
  ],
  [content.fetchDigitalVoucherHistory, 'PurchaseData GiftData', { MSISDN: '0790000001' }],
  [
    content.fetchTermsAndConditions,
    'title description',
    { screenName: 'esignture', screenType: '0011=>esignture' },
  ],
  [payments.fetchParticipants, lookup, { ...receivers, isBank: '0' }],
  [payments.fetchParticipants, lookup, { ...receivers, isBank: '1' }],
  [payments.fetchOperationPurposes, lookup, receivers],
  [payments.fetchGetOccasionsList, 'ID Desc'],
  [payments.fetchBillersCategories, 'id code name requestId'],
  [payments.fetchBillers, 'code name requestId categoryRQid categories'],
  [
    payments.fetchBillersServices,
    'requestId billerRQid name type serviceType billingNoRequired billers',
  ],
  [payments.fetchBillersServiceOptions, 'billerServicesRQid name identifier billerServices'],
  [
    payments.fetchWalletInfo,
    'FieldDate RequestNum ContractStatus RequiresID',
    { InquiryType: '1=>NormalInquiry' },
  ],
  [payments.fetchAllFavorite, 'requestId favType favoriteContent billName billerNumber'],
  [payments.fetchWalletAliases, 'AliasType Alias IsDefault'],
  [
    payments.fetchTransactionsHistory,
    'Description EntryDate TransactionAmount TransactionReference POS DestinationMSISDN TransNote',
    {},
  ],
  [payments.fetchRuzOvErivHistory, 'ReceiverNumber Amount ENTRY_DATE Status Code_ref STATUS_DATE'],
  [cards.fetchCorporateProviders, 'requestId name description mainImage providerColor'],
  [cards.fetchAllAreas, lookup],
  [cards.fetchRudazaCardsList, card, { Status: '0' }],
  ...Object.values(creditCards).map((fetch): [Fetch, string, unknown] => [
    fetch,
    lookup,
    fetch === creditCards.fetchCompaniesList ? { LanguageID: '1' } : undefined,
  ]),
  [registration.fetchAllCountries, lookup],
  [registration.fetchNationalities, lookup],
  [registration.fetchPlaceOfResidency, lookup],
  [registration.fetchCities, 'CityID CityDesc'],
  [registration.fetchResidencyReason, lookup],
  [registration.fetchWalletPurpose, lookup],
  [registration.fetchWorkNature, lookup],
  [registration.fetchPEP, lookup],
  [registration.fetchIDTypes, lookup, { NationalityCode: 'JOR' }],
  [lookups.countries, `${option} flag`],
  [lookups.idTypes, option, person],
  [lookups.additionalDocuments, option, { ...person, iDTypeID: '777' }],
  [lookups.cities, option],
  [lookups.workNatures, option],
  [lookups.purposes, `${option} PurposeCatID PurposeCatDescEn PurposeCatDescAr`],
  [lookups.politicalPositions, option],
  [remittances.fetchDestCountry, code],
  [remittances.fetchUSAStates, code],
  [remittances.fetchMexicoCityStates, 'StateCode StateDescription CityData'],
  [remittances.fetchRecipientRelationship, code],
  [remittances.fetchReasons, code],
  [remittances.fetchCountryCurrencies, code, { CountryCode: 'EG' }],
  [
    remittances.fetchDeliveryService,
    `${code} TemplateID`,
    { CountryCode: 'EG', CurrencyCode: 'EGP' },
  ],
  [
    remittances.fetchDeliveryTemplate,
    'Code DisplayName ExpectedDataType ExpectedData ExpectedDataCount ISMandatory ValDescription',
    { CountryCode: 'EG', CurrencyCode: 'EGP', TemplateID: '4100' },
  ],
  [remittances.fetchRemittanceRecipient, 'RecieverFirstName DstCountryCode WUCODE Extradata'],
  [remittances.fetchCancelReasons, code, { RefID: '88120' }],
  [
    remittances.fetchRemittanceHistory,
    'RefID TransactionID Amount RecievedAmount WUStatus Trxdate MTCN Dest_country MpayRefNumber',
  ],
]

test('the lists that the client loads have rows with all members that it reads', async () => {
  for (const [fetch, members, arg] of lists) {
    const answer = await store.dispatch(fetch(arg))
    expect(answer, members).toMatchObject({ outcome: 'done' })
    const { data } = answer
    const rows = [data.Data ?? data.list ?? data].flat()
    expect(rows, members).not.toEqual([])
    for (const row of rows)
      expect(Object.keys(row), members).toEqual(expect.arrayContaining(members.split(' ')))
  }
})

test('every history adds up to the balance, and never goes below zero', async () => {
  for (const { number, balance, transactions } of Object.values((await client.state()).wallets)) {
    let held = 0
    for (const { amount, fee } of transactions.toReversed()) {
      held += amount - fee
      expect(held, number).toBeGreaterThanOrEqual(0)
    }
    expect(held, number).toBe(balance)
  }
})

test('every picture in the state can be drawn', async () => {
  const state = JSON.stringify(await client.state())
  const pictures = new Set(state.match(/(?<=")pictures\/[^"]+/g))
  const answers = await Promise.all(
    [...pictures].map(async (picture) => [
      picture,
      (await fetch(`${client.url}/${picture}`)).status,
    ]),
  )
  expect(answers.filter(([, status]) => status !== 200)).toEqual([])
})

test('every favourite bill is in the catalogue', async () => {
  const { wallets, bills } = await client.state()
  for (const bill of wallets['0790000001']!.favourites.filter(({ favType }) => favType === '2')) {
    const service = bills.services.find(
      ({ billers, serviceType }) =>
        billers[0]?.code === bill.billerId && serviceType === bill.serviceType,
    )
    const options = bills.options.filter(
      ({ billerServicesRQid }) => billerServicesRQid === service?.requestId,
    )
    const identifiers = options.length ? options.map(({ identifier }) => identifier) : ['']
    expect(service, bill.billerNumber).toBeDefined()
    expect(identifiers).toContain(bill.servicesIdentity)
  }
})
