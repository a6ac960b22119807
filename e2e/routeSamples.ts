import dayjs from 'dayjs'
import type { Routes } from '../src/navigation/routes'
import { samples as payments } from '../src/payments/samples'
import type { Answer } from '../src/services/core/answer'
import type { CardParams } from '../src/store/cardId'
import type { Phone } from './phone/phone'
import type { Sandbox } from './sandbox'

type OfRoot = {
  [Name in keyof Routes]: undefined extends Routes[Name]
    ? never
    : { screen: Name; params: Routes[Name] }
}[keyof Routes]
type OfStacks = Extract<Routes[keyof Routes], { screen: string; params: object }>
type Given = OfRoot | OfStacks

/** The parameters of each screen that can't open without them. */
export type Samples = {
  [Name in Given['screen']]: Extract<Given, { screen: Name }>['params']
}

type Modules = {
  'services/aliases': typeof import('../src/services/aliases')
  'services/billers': typeof import('../src/services/billers')
  'services/bills': typeof import('../src/services/bills')
  'services/cards': typeof import('../src/services/cards')
  'services/creditCardServices': typeof import('../src/services/creditCardServices')
  'services/digitalVouchers': typeof import('../src/services/digitalVouchers')
  'services/donations': typeof import('../src/services/donations')
  'services/favourites': typeof import('../src/services/favourites')
  'services/heldCreditCards': typeof import('../src/services/heldCreditCards')
  'services/moneyRequests': typeof import('../src/services/moneyRequests')
  'services/payMeLinks': typeof import('../src/services/payMeLinks')
  'services/promotions': typeof import('../src/services/promotions')
  'services/rarodo': typeof import('../src/services/rarodo')
  'services/recharge': typeof import('../src/services/recharge')
  'services/remittances': typeof import('../src/services/remittances')
  'services/spending': typeof import('../src/services/spending')
  'services/transactions': typeof import('../src/services/transactions')
  'shared/live': typeof import('../src/shared/live')
  'shared/useAnswer': typeof import('../src/shared/useAnswer')
  'store/cardId': typeof import('../src/store/cardId')
  'store/cardSlices': typeof import('../src/store/cardSlices')
  'store/store': typeof import('../src/store/store')
}

const ME = '0790000001'
const FRIEND = '0790000002'
const amman = { latitude: 31.95, longitude: 35.93 }
const nothing = () => {}

async function dataOf<Data>(call: Promise<Answer<Data>>) {
  const answer = await call
  if (answer.outcome !== 'done') throw new Error(`No sample: ${JSON.stringify(answer)}`)
  return answer.data
}

/** Makes the parameters from records that the client's services return for the signed-in holder. */
export async function samplesOf(phone: Phone, sandbox: Sandbox): Promise<Samples> {
  const from = <File extends keyof Modules>(file: File) =>
    phone.module<Modules[File]>(`src/${file}.ts`)
  const first = async <Row>(call: Promise<Answer<Row[] | null>>) => {
    const [row] = (await dataOf(call)) ?? []
    if (!row) throw new Error('A sample is missing')
    return row
  }

  const { store } = from('store/store')
  const { still } = from('shared/live')
  const { answered } = from('shared/useAnswer')
  const { allCards, fetchCreditCards, fetchRudazaCardsList } = from('store/cardSlices')
  const card = await first(store.dispatch(fetchRudazaCardsList(allCards)))
  const creditCard = await first(store.dispatch(fetchCreditCards(allCards)))
  const { cardId } = from('store/cardId')
  const prepaid: CardParams = { kind: 'DebitCard', id: cardId(card) }
  const credit: CardParams = { kind: 'CreditCard', id: cardId(creditCard) }
  const { keyOf, VQ_GetCardTransHistory } = from('services/cards')
  const { GetCreditCardTransactionHistory, SOACreditCard } = from('services/heldCreditCards')
  const { CardNumber, ExpDate } = keyOf(creditCard)
  const month = dayjs().subtract(1, 'month')
  const range = (form: string) => ({ FromDate: month.format(form), ToDate: dayjs().format(form) })
  const statement = {
    cardNumber: CardNumber,
    expDate: ExpDate,
    cycleDate: month.format('MM/YYYY'),
    languageID: '1' as const,
  }

  const billers = from('services/billers')
  const services = await dataOf(billers.getBillerServices())
  const allBillers = await dataOf(billers.getBillers())
  const billerOf = (service: { billerRQid: string }) =>
    allBillers.find(({ requestId }) => requestId === service.billerRQid)!
  const postpaid = services.find(({ type }) => type === 'Postpaid')!
  const option = await first(billers.getServiceOptions())
  const withOptions = services.find(({ requestId }) => requestId === option.billerServicesRQid)!
  const bill = (await dataOf(from('services/favourites').getFavourites())).find(
    ({ favType }) => favType === '2',
  )!
  const { VQBillBillInquiry } = from('services/bills')
  const act = { BillerCode: '1003', BillingNo: '7712', ServiceType: 'Pay Bill Invoice' }

  const { getDonationProviders, getDonationServices } = from('services/donations')
  const providerData = await first(getDonationProviders())
  const aliases = await dataOf(from('services/aliases').getWalletAliases())
  const alias = aliases[0]!
  const remittance = await first(from('services/remittances').getRemittances())
  const { getSentRequests, getBlockList } = from('services/moneyRequests')
  const request = await first(getSentRequests({ isHistory: '0' }))
  const merchant = await first(from('services/rarodo').RarodoList())
  const recharge = from('services/recharge')
  const lines = { SenderWalletNumber: ME, ReceiverWalletNumber: ME }
  const vouchers = from('services/digitalVouchers')
  const category = await first(vouchers.getDigitalVoucherCategories())

  const transaction = await first(from('services/transactions').getTransactions())
  const { GetTransactionHistory } = from('services/spending')
  const { all: movements, Debit } = await dataOf(GetTransactionHistory(4))
  const period = { pageType: 1, transactionDate: 4 } as const
  const part = {
    ...period,
    categoryId: '2',
    TitelPage: 'Cards',
  }

  const cash = { Amount: '20.000', Fees: '0.250', AmountFees: '20.250' }
  const cashCode = { response: { Data: '482913' }, endsAt: Date.now() + 300_000 }
  const identity = { dateOfBirth: '14/03/1990', nationalDocumentNumber: '9901012345' }
  const place = { currentLocation: amman, setSelectedLocation: nothing, sourceScreen: '' }
  const state = await sandbox.state()

  return {
    // Bills
    BillerServices: { biller: billerOf(postpaid) },
    PrepaidServiceOptions: { Biller: billerOf(withOptions), Service: withOptions },
    BillInquiry: { Biller: billerOf(postpaid), Service: postpaid, type: 1 },
    PayAllFavorite: { selectedData: [bill] },
    EditFavorites: { item: bill },
    ACTAmount: {
      formData: { customerID: '12', billNumber: act.BillingNo },
      ACTData: (await dataOf(VQBillBillInquiry(act))).ExtraData,
    },
    AgEngInquiryCategories: { serviceType: 'Fees', serviceTypeAr: 'رسوم', serviceTypeEn: 'Fees' },

    // Cards
    CardCvv: prepaid,
    CheckCVV: prepaid,
    CardHistory: prepaid,
    CardHistoryDetails: {
      selectData: await first(
        VQ_GetCardTransHistory({ CardNumber: card.CardNumber, ...range('YYYY/MM/DD') }),
      ),
    },
    ChargeVisualCard: { cardNumber: card.CardNumber, expiryDate: card.ExpiryDate },
    CreditCardCvv: credit,
    CheckCVVCredit: credit,
    CreditCardHistory: credit,
    CCHistoryDetails: {
      selectData: await first(
        GetCreditCardTransactionHistory({ CardNumber, ExpDate, ...range('DD/MM/YY') }),
      ),
    },
    CreditCardsSOA: credit,
    DownloadStatment: {
      SOALink: await dataOf(SOACreditCard(statement)),
    },
    CreditCardStatus: {
      creditCardRequestStatus: {
        Status: 'Under Review',
        CanRequestCCAfter30Days: false,
        CardType: 'Platinum',
        SubmitDate: '12/14/2026 10:15:00 AM',
        CardLimit: '1500',
      },
    },
    TapToPay: { type: 'success', title: 'Done', description: 'The card is on this phone.' },
    TapToPayMaskGroup: prepaid,
    AddCardTapToPay: prepaid,

    // Payments and requests
    PaymentScreen: { dataToProcess: payments['Money Transfer']('12.5', state) },
    PaymentSummary: {
      results: cash,
      dataToProcess: payments.BillersPostPaid('38.450', state),
      payment: {
        headerRows: [{ title: 'Amount', value: 'JOD 38.450', type: 'text' }],
        footer: { amount: 38_450, fees: 0, discount: 0, totalAmount: 38_450 },
      },
    },
    CashInOtp: cashCode,
    PaymentOutSummary: { results: cash },
    CashOutOtp: cashCode,
    COServices: { providerData },
    COPaymentForm: {
      providerData,
      ServiceData: await first(getDonationServices({ ProviderRQId: providerData.requestId })),
    },
    HistoryDetails: { selectItem: remittance },
    EditName: { selectItem: remittance },
    RuzOvErivDetails: {
      item: { item: await first(from('services/payMeLinks').GetRuzOvErivHistory()) },
    },
    UnblockUser: { selectedData: await first(getBlockList()) },
    RequestInformation: { selectedItem: request, receivedRequest: true },
    IndividualSummary: {
      phoneNumberValue: FRIEND,
      formValue: { amountType: 'Mandatory', amount: '12.5', note: 'Dinner' },
    },
    HistoryInformation: { selectItem: request },
    BeneficiaryList: { listOfBeneficiary: request.ReceiversList },
    ListOfContacts: { editRecipents: true, editItem: request },
    RechargeFlowConfirmPaymentMS: {
      inquiredData: {
        phoneNumber: ME,
        ...(await dataOf(recharge.CalculateVozaMSAmount({ PromoCode: '', BParty: ME }))),
      },
    },
    Offers: {
      Data: await dataOf(recharge.VQ_GetVozaEligibleCMSBundles(lines)),
      phonenumberoffer: ME,
    },
    QRReader: { onScan: nothing },

    // Transactions
    Categories: period,
    TransactionWithCategories: {
      transactionDate: 4,
      data: still(answered(movements)),
      categores: Debit.Categories,
    },
    TransactionsDetails: {
      transactionID: movements[0]!.ID,
      transactionDate: 4,
      data: movements[0]!,
      list: still(answered(movements)),
    },
    GeneralTransactions: { ...part, categoryId: '1', FromPage: 2 },
    CardsTransactions: part,
    FilterStatementOfAccount: { onItemSelected: nothing },
    TransactionDetails: { selectData: transaction },
    SplitInvoice: { selectData: transaction },

    // Offers and vouchers
    PromotionDetails: {
      selectedItem: await first(
        from('services/promotions').getPromotions({ categoryId: '', pageSize: 10 }),
      ),
    },
    RarodoDetails: { RarodoData: merchant, RarodoImage: merchant.image },
    ManageLists: { category: category.requestId },
    VoucherDetails: { provider: category.digitalVouchers[0]!.digitalVoucherProviderRQid },
    DigitalVouchersDetails: {
      item: (await dataOf(vouchers.getDigitalVoucherHistory({ MSISDN: ME }))).PurchaseData[0]!,
    },

    // Profile and credentials
    MapSelection: place,
    MapSelectionKYC: place,
    AddCliq: { code: '1234' },
    ChangeAlias: { code: '1234', data: alias },
    ChangeAliasOTP: { data: alias },
    TerminateOTP: { data: alias },
    DefaultNotification: { data: alias },
    ForgetPinOTP: identity,
    ResetPin: { pinOTP: '1234' },
    SetPasswordNewCustomer: { code: '1234' },
    VerificationCodeShared: {},
    SetPinCodeShared: {},
    SetPasswordShared: {},
    SetPinFlow: {},
    SetPinFlowShared: {},
    SetPinOTPShared: identity,
    SetNewPinShared: { ...identity, pinOTP: '1234' },
    DocumentID: { MOOD: 1 },
    ReceiveOTP: { MOOD: 0 },
    VerifyAlreadyLoggedIn: { AutoLogin: nothing },

    // Pickers and updates
    SearchPicker: {
      onItemSelected: nothing,
      itemsData: { now: () => aliases, onChange: () => nothing },
      nameProp: 'Alias',
    },
    VQContactPickerSingle: {},
    VQContactPickerMulti: { setContactList: nothing },
    ForceUpdateNow: {
      AppVersionsResponse: {
        isNeedUpdate: true,
        isForceUpdate: true,
        latestVersion: '9.0.0',
        currentVersion: '1.0.0',
      },
    },
  }
}
