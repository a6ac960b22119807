import { book } from '../../sandbox/ledger'
import type { State } from '../../sandbox/state'
import type { PaymentOf, PaymentType } from './descriptor'

const ME = '0790000001'
const FRIEND = '0790000002'

const rudaza = { Value: 'ZAVADIV0', Txt: 'Rudaza' }
const gift = { Value: '1108', Txt: 'Gift' }
const merchants = { Value: 'QELOJOPX', Txt: 'Rudaza merchants' }
function billOf(code: string, service_type: string, dueAmnt: string) {
  return {
    biller_code: code,
    billingNo: '0107731046',
    service_type,
    billerName: 'Amman Electricity',
    serviceName: 'Electricity',
    categoryName: 'Electricity and water',
    dueAmnt,
    feesAmnt: '0',
  }
}

/** Has the sandbox forget that a bill was paid, since all samples of a type are the same bill. */
const renewBills = (state: State) => void (state.paidBills = {})

/** A payment of each type, for tests. Those that refer to a record add it to the sandbox's `state`. */
export const samples: {
  [Type in PaymentType]: (amount: string, state: State) => PaymentOf<Type>
} = {
  TopUp: (amount) => ({
    paymentType: 'TopUp',
    TopUpData:
      Number(amount) > 5
        ? {
            providerName: 'Voza',
            recipient: ME,
            vozaTopup: { taxedAmount: '5.800', type: 'Balance', amount: '5' },
          }
        : {
            providerName: 'Orange',
            recipient: '0770000001',
            eFawateercomTopupData: {
              serviceType: 'PrepaidVoucher',
              prepaidCat: 'Prepaid line 5',
              billerCode: 'ORNGPRE',
            },
          },
  }),
  Offers079: () => ({
    paymentType: 'Offers079',
    Offers079Data: {
      RecipientNumber: ME,
      WalletId: ME,
      Amount: '3.000',
      serivceId: 'DATA10',
      Quota: '10 GB',
    },
  }),
  'Monthly Subscription Recharge': () => ({
    paymentType: 'Monthly Subscription Recharge',
    MSRechargeData: { phoneNumber: ME },
  }),
  Merchant: (amount) => ({
    paymentType: 'Merchant',
    MerchantData:
      Number(amount) > 5
        ? {
            isQR: true,
            qr: {
              MerchServiceName: 'RAINBOW',
              Amount: '3.250',
              Comments: '',
              TerminalUserID: 'T-02',
              MerchChannel: 'QR',
              RefernceNumber: '40817',
            },
          }
        : {
            isQR: false,
            merchant: {
              serviceName: 'RAINBOW',
              amount: amount,
              ServiceProvider: merchants,
              Notes: 'Coffee',
            },
          },
  }),
  'Cash In': () => ({
    paymentType: 'Cash In',
    CashInData: { amount: '20', transactionCannel: 'ATM', transactionType: '100' },
  }),
  'Cash Out': () => ({
    paymentType: 'Cash Out',
    CashOutData: { amount: '20', transactionCannel: 'Agent', transactionType: '101' },
  }),
  'Money Transfer': (amount) => ({
    paymentType: 'Money Transfer',
    MoneyTransferData: {
      recipient: FRIEND,
      amount: amount,
      note: 'Dinner',
      destination: rudaza,
      purpose: gift,
    },
  }),
  IBAN: (amount) => ({
    paymentType: 'IBAN',
    IBANData: {
      IBAN: 'JO22ARAB1010000000000131000302',
      fullName: 'Nabil Haddad',
      amount: amount,
      bankName: { Value: 'ARABJOAX', Txt: 'Arab Bank' },
      address: '',
      transferPurpose: gift,
      note: '',
    },
  }),
  TalabatBills(_, state) {
    renewBills(state)
    return {
      paymentType: 'TalabatBills',
      TalabatBillsData: {
        Billercode: '1001',
        billingNo: '5512',
        dueAmnt: '20.825',
        feesAmnt: '0',
        lower: '1',
        upper: '20.825',
        dueDate: '',
        allowPart: true,
        serviceTypeText: 'Talabat',
        service_type: 'TALABATPAYSRV1',
      },
    }
  },
  ChargeCard: () => ({
    paymentType: 'ChargeCard',
    ChargeCardData: { cardNumber: '5299110042317786', cardHoldersName: 'LEILA', amount: '10' },
  }),
  'Return Payment'(_, state) {
    const { reference } = book(state, state.wallets[ME]!, {
      kind: 'Money Transfer',
      amount: 7_500,
      party: FRIEND,
    })
    return {
      paymentType: 'Return Payment',
      ReturnPaymentData: {
        Reference: reference,
        amount: '7.500',
        BParty: FRIEND,
        Transaction: '315',
        SenderInfo: FRIEND,
        transactionType: 'Money Transfer',
        returnReason: '1',
        returnReasonText: 'Sent by mistake',
      },
    }
  },
  CreditCard: (amount) => ({
    paymentType: 'CreditCard',
    CreditCardData: { amount, card: '', shownNumber: '•••• 7786' },
  }),
  VozaBills(_, state) {
    renewBills(state)
    return { paymentType: 'VozaBills', VozaBillsData: { amount: '17.640', bParty: FRIEND } }
  },
  MadaBills(_, state) {
    renewBills(state)
    return { paymentType: 'MadaBills', VozaBillsData: { amount: '20.160', bParty: '0795550100' } }
  },
  ACTBills: (amount) => ({
    paymentType: 'ACTBills',
    ACTBillsData: {
      Billercode: '1003',
      billingNo: '77',
      customerID: '12',
      dueAmnt: '30',
      amountData: amount,
      service_type: 'Pay Bill Invoice',
    },
  }),
  AgriEng: (amount) => ({
    paymentType: 'AgriEng',
    AgriEngData: {
      Billercode: '1004',
      billingNo: '9031',
      dueAmnt: amount,
      Name: 'Leila',
      serviceTypeText: 'Membership',
      service_type: 'Fees',
    },
  }),
  TransferRequest(amount, { moneyRequests }) {
    const request = moneyRequests.find(({ sender }) => sender === FRIEND)!
    const member = request.members.find(({ number }) => number === ME)!
    Object.assign(member, { asked: 0, paid: 0, status: 'Pending' })
    return {
      paymentType: 'TransferRequest',
      TransferRequestData: {
        RequestID: request.id,
        RecieverRecordID: member.id,
        billingNumber: request.id,
        amountType: '0',
        recipient: FRIEND,
        amount,
        note: '',
      },
    }
  },
  'International Remittances': () => ({
    paymentType: 'International Remittances',
    InternationalRemittanceData: {
      SendAmount: '20',
      country: { Code: 'EG', Description: 'Egypt' },
      currency: { Code: 'EGP', Description: 'Egyptian Pound' },
      deliveryService: { Code: '000', Description: 'Cash in minutes' },
      TemplateID: '0000',
      RecipientRelationship: { Code: '4' },
      reasonForSending: '1',
      receiverCountry: 'EG',
      receiverCountryName: 'Egypt',
      receiverFirstName: 'Mona',
      receiverLastName: 'Abdelrahman',
      addRecipient: 0,
      exchangeRate: '67.9',
    },
  }),
  'Digital Voucher'(_, state) {
    const { price, denominationId, name } = state.digitalVouchers.vouchers[0]!
    return {
      paymentType: 'Digital Voucher',
      DigitalVoucherData: {
        price,
        denominationID: denominationId,
        title: name.english,
        region: 'Global',
        email: 'leila@example.com',
        note: '',
        giftData: null,
      },
    }
  },
  Corporate: (amount) => ({
    paymentType: 'Corporate',
    CorporateData: {
      amount: amount,
      serviceName: 'DAFAMEAL',
      donationProviderName: 'A meal',
      provider: 'Dafa Kitchen',
      note: '',
      referenceNumber: '',
    },
  }),
  BillersPostPaid(_, state) {
    renewBills(state)
    return {
      paymentType: 'BillersPostPaid',
      BillerPostPaid: {
        ...billOf('101', 'Electricity', '41.420'),
        lower: '5',
        upper: '41.420',
        allowPart: true,
        dueDate: '',
      },
    }
  },
  BillersPrePaid(_, state) {
    const validationCode = String(++state.lastReference)
    const bill = billOf('801', 'BusCard', '5')
    state.validations[validationCode] = {
      BillerCode: bill.biller_code,
      BillingNo: bill.billingNo,
      PrepaidCat: 'BusCard_5000',
      ServiceType: bill.service_type,
      amount: 5_000,
    }
    const BillerPrePaid = { ...bill, prepaidCat: 'BusCard_5000', validationCode }
    return { paymentType: 'BillersPrePaid', BillerPrePaid }
  },
  PrepaidCard: () => ({
    paymentType: 'PrepaidCard',
    PrepaidCardData: {
      transactionInfo: [],
      amount: '0',
      PrepaidData: {
        address: 'Amman',
        addressDetails: '',
        cardColor: '',
        cardSize: '',
        cardType: '1',
        city: '',
        deliveryDate: '',
        entryDate: '',
        payMethod: '',
        requestType: '1',
        card: '',
      },
    },
  }),
}
