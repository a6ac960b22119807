import type { LookupItem } from '../services/lookups'
import type {
  CodeItem,
  DeliveryTemplateField,
  RemittanceCalculation,
} from '../services/remittances'
import type { Fils } from '../utils/amounts'

/*
 * What a screen hands over to have it paid:
 *
 *     navigation.navigate('PaymentScreen', {
 *       dataToProcess: { paymentType: 'CreditCard', IsPromoCode: false, CreditCardData: { … } },
 *     })
 *
 * Amounts are dinars as a text with at most three decimals, such as "12.5": the way a checked amount
 * field or a reply of the server gives them. The engine counts them in fils.
 */

export type TopUpData = {
  /** 07XXXXXXXX */
  recipient: string
} & (
  | {
      providerName: 'Voza'
      /** `taxedAmount` is charged, `amount` is the face value. */
      vozaTopup: { taxedAmount: string; type: string; amount: string }
    }
  | {
      providerName: 'Orange' | 'Umniah'
      eFawateercomTopupData: { serviceType: string; prepaidCat: string; billerCode: string }
    }
)

export type Offers079Data = {
  RecipientNumber: string
  Amount: string
  serivceId: string
  /** The holder's own wallet. */
  WalletId: string
  Quota: string
  fees?: string
}

export type MSRechargeData = { phoneNumber: string }

export type MerchantData =
  | {
      isQR: true
      qr: {
        MerchServiceName: string
        Amount: string
        Comments: string
        ServiceProvider?: LookupItem
        TerminalUserID: string
        MerchChannel: string
        RefernceNumber: string
      }
    }
  | {
      isQR: false
      merchant: { serviceName: string; amount: string; ServiceProvider?: LookupItem; Notes: string }
    }

export type CashData = {
  amount: string
  /** The channel as it is shown. */
  transactionCannel: string
  /** "100" at a cash machine, "101" at an agent */
  transactionType: '100' | '101'
}

export type MoneyTransferData = {
  /** A wallet's number or an alias. */
  recipient: string
  amount: string
  note: string
  destination?: LookupItem
  purpose?: LookupItem
}

export type IBANData = {
  IBAN: string
  fullName: string
  amount: string
  bankName: LookupItem
  address: string
  transferPurpose: LookupItem
  note: string
}

export type TalabatBillsData = {
  Billercode: '1001'
  billingNo: string
  dueAmnt: string
  feesAmnt: string
  /** The least and the most that can be paid, fees included. */
  lower: string
  upper: string
  dueDate: string
  allowPart: boolean
  serviceTypeText: string
  service_type: string
}

export type ACTBillsData = {
  /** "1003" with a bill number, "1002" without */
  Billercode: '1002' | '1003'
  billingNo: string
  customerID: string
  dueAmnt: string
  /** What the holder chose to pay. */
  amountData: string
  service_type: string
}

export type AgriEngData = {
  Billercode: '1004'
  billingNo: string
  /** What the holder chose to pay. */
  dueAmnt: string
  Name: string
  serviceTypeText: string
  service_type: string
}

export type VozaBillsData = { amount: string; bParty: string }

type Biller = {
  biller_code: string
  billingNo: string
  service_type: string
  billerName: string
  serviceName: string
  categoryName: string
  discount?: string
}

export type BillerPostPaid = Biller & {
  /** Fees included, as are the bounds of a part payment. */
  dueAmnt: string
  feesAmnt: string
  lower: string
  upper: string
  allowPart: boolean
  dueDate: string
}

export type BillerPrePaid = Biller & {
  /** Without the fees. */
  dueAmnt: string
  feesAmnt: string
  prepaidCat: string
  validationCode: string
}

export type ReturnPaymentData = {
  /** The transaction that is given back. */
  Reference: string
  amount: string
  BParty: string
  Transaction: '315'
  /** Who sent it, as the history shows it. */
  SenderInfo: string
  /** The kind of transaction, as it is shown. */
  transactionType: string
  returnReason: string
  returnReasonText: string
}

export type CreditCardData = {
  amount: string
  /** The card, as `cardId` names it. */
  card: string
  /** Its last digits, as `hidden` writes them. */
  shownNumber: string
}

export type ChargeCardData = { cardNumber: string; cardHoldersName: string; amount: string }

export type TransferRequestData = {
  RequestID: string
  RecieverRecordID: string
  /** The request's number, as it is shown. */
  billingNumber: string
  /** "0" when the payer may choose the amount */
  amountType: string
  /** The wallet that asked for the money, and its holder where the payer knows them. */
  recipient: string
  recipientName?: string
  amount: string
  note: string
}

export type InternationalRemittanceData = {
  SendAmount: string
  /** What the receipt repeats of the price that was calculated. */
  quoted?: Partial<Pick<RemittanceCalculation, 'wuFees' | 'totalAmount'>>
  country: CodeItem
  currency: CodeItem
  deliveryService: CodeItem
  city?: { CityCode?: string }
  State?: { Code?: string; StateCode?: string }
  SpecialCaseData?: { isMexico?: boolean }
  TemplateID: string
  WUNumber?: string
  ExtraData?: DeliveryTemplateField[]
  RecipientRelationship: { Code: string }
  reasonForSending: string
  receiverCountry: string
  receiverCountryName: string
  receiverFirstName: string
  receiverMidName?: string
  receiverLastName: string
  addRecipient: 0 | 1
  exchangeRate: string
}

export type DigitalVoucherData = {
  price: string
  denominationID: string
  title: string
  region: string
  email: string
  note: string
  giftData: { giftRecipientName: string; phoneNumber: string; email: string } | null
}

export type CorporateData = {
  amount: string
  /** The service as the server knows it, and as it is shown. */
  serviceName: string
  donationProviderName: string
  provider: string
  note: string
  referenceNumber: string
  /** Id of the receiving participant. */
  destination?: string
}

export type PrepaidCardData = {
  /** What the summary says of the card, ready to be shown. */
  transactionInfo: SummaryRow[]
  amount: string
  PrepaidData: {
    address: string
    addressDetails: string
    cardColor: string
    cardSize: string
    /** "1" card, "2" sticker, "3" bracelet */
    cardType: string
    city: string
    deliveryDate: string
    entryDate: string
    payMethod: string
    /** "1" new, "2" renewed, "3" replaced */
    requestType: string
    /** The card in whose place the new one comes, as `cardId` names it; '' for a first one. */
    card: string
  }
}

/** Every type of payment with the record that it carries. */
type Payloads = {
  TopUp: { TopUpData: TopUpData }
  Offers079: { Offers079Data: Offers079Data }
  'Monthly Subscription Recharge': { MSRechargeData: MSRechargeData }
  Merchant: { MerchantData: MerchantData }
  'Cash In': { CashInData: CashData }
  'Cash Out': { CashOutData: CashData }
  'Money Transfer': { MoneyTransferData: MoneyTransferData }
  IBAN: { IBANData: IBANData }
  TalabatBills: { TalabatBillsData: TalabatBillsData }
  ChargeCard: { ChargeCardData: ChargeCardData }
  'Return Payment': { ReturnPaymentData: ReturnPaymentData }
  CreditCard: { CreditCardData: CreditCardData }
  VozaBills: { VozaBillsData: VozaBillsData }
  MadaBills: { VozaBillsData: VozaBillsData }
  ACTBills: { ACTBillsData: ACTBillsData }
  AgriEng: { AgriEngData: AgriEngData }
  TransferRequest: { TransferRequestData: TransferRequestData }
  'International Remittances': { InternationalRemittanceData: InternationalRemittanceData }
  'Digital Voucher': { DigitalVoucherData: DigitalVoucherData }
  Corporate: { CorporateData: CorporateData }
  BillersPostPaid: { BillerPostPaid: BillerPostPaid }
  BillersPrePaid: { BillerPrePaid: BillerPrePaid }
  PrepaidCard: { PrepaidCardData: PrepaidCardData }
}

export type PaymentType = keyof Payloads

type Options = {
  /** Whether the summary takes a promo code. It does unless this says no. */
  IsPromoCode?: boolean
  /** Whether a receipt follows the payment, as for the bills of the national network. */
  IsHaveReceipt?: boolean
  /** What tells whether the payee is a favourite already: a mobile number ("1") or a bill's ("2"). */
  FavoriteData?: { type: '1' | '2'; searchValue: string }
}

/** A payment of one type: `PaymentOf<'IBAN'>`. */
export type PaymentOf<Type extends PaymentType> = {
  [One in Type]: { paymentType: One } & Payloads[One] & Options
}[Type]

export type Payment = PaymentOf<PaymentType>

/** A line of the summary. The value of a "description" stands below its title. */
export type SummaryRow = {
  title: string
  value: string
  type: 'text' | 'description'
  /** Says who is paid. */
  isPayee?: boolean
}

/** What was paid, as its summary showed it. */
export type PaymentSummaryModel = {
  headerRows: SummaryRow[]
  footer: { amount: Fils; fees: Fils; discount: Fils; totalAmount: Fils }
}

/** What the payment screen is opened with. */
export type PaymentScreenParams = {
  dataToProcess: Payment
  /** The holder's own name for a bill, kept with it as a favourite. */
  BillingName?: string
}
