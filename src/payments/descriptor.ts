import type { LookupItem } from '../services/lookups'
import type {
  CodeItem,
  DeliveryTemplateField,
  RemittanceCalculation,
} from '../services/remittances'
import type { Fils } from '../utils/amounts'

/*
 * The data of a payment, which a screen passes to the payment screen:
 *
 *     navigation.navigate('PaymentScreen', {
 *       dataToProcess: { paymentType: 'CreditCard', IsPromoCode: false, CreditCardData: { … } },
 *     })
 *
 * Amounts are dinars as a text with at most three decimals, such as "12.5", as checked amount fields
 * and the server's replies have them. `src/payments` converts them to fils.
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
  /** The channel's name, as shown. */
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
  /** Includes the fees. So do `lower` and `upper`, the bounds of a partial payment. */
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
  /** The reference of the transaction to return. */
  Reference: string
  amount: string
  BParty: string
  Transaction: '315'
  /** The sender, as the history shows them. */
  SenderInfo: string
  /** The kind of transaction, as shown. */
  transactionType: string
  returnReason: string
  returnReasonText: string
}

export type CreditCardData = {
  amount: string
  /** The card's id, from `cardId`. */
  card: string
  /** The card number, masked by `maskedNumber`. */
  shownNumber: string
}

export type ChargeCardData = { cardNumber: string; cardHoldersName: string; amount: string }

export type TransferRequestData = {
  RequestID: string
  RecieverRecordID: string
  /** The request's number, as shown. */
  billingNumber: string
  /** "0" when the payer may choose the amount */
  amountType: string
  /** The wallet that requested the money; its holder's name only if the payer has it as a contact. */
  recipient: string
  recipientName?: string
  amount: string
  note: string
}

export type InternationalRemittanceData = {
  SendAmount: string
  /** Amounts exactly as the server's calculation returned them. The receipt repeats these texts. */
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
  /** The code of the service. `donationProviderName` is its displayed name. */
  serviceName: string
  donationProviderName: string
  provider: string
  note: string
  referenceNumber: string
  /** Id of the receiving participant. */
  destination?: string
}

export type PrepaidCardData = {
  /** The summary's rows about the card. */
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
    /** The id of the card to replace or renew, from `cardId`; '' for a first card. */
    card: string
  }
}

/** The data of each type of payment. */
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
  /** Whether the summary has a promo code field. Default: true. */
  IsPromoCode?: boolean
  /** Whether a receipt is shown after paying, as for bills of the national network. */
  IsHaveReceipt?: boolean
  /** Finds the payee among the favourites, by a mobile number ("1") or a bill's number ("2"). */
  FavoriteData?: { type: '1' | '2'; searchValue: string }
}

/** A payment of one type: `PaymentOf<'IBAN'>`. */
export type PaymentOf<Type extends PaymentType> = {
  [One in Type]: { paymentType: One } & Payloads[One] & Options
}[Type]

export type Payment = PaymentOf<PaymentType>

/** A row of the summary. The value of a "description" is shown below its title. */
export type SummaryRow = {
  title: string
  value: string
  type: 'text' | 'description'
  /** This row has the payee, and is shown first. */
  isPayee?: boolean
}

/** What the summary and the receipt show. */
export type PaymentSummaryModel = {
  headerRows: SummaryRow[]
  footer: { amount: Fils; fees: Fils; discount: Fils; totalAmount: Fils }
}

export type PaymentScreenParams = {
  dataToProcess: Payment
  /** The holder's own name for a bill, saved with the favourite. */
  BillingName?: string
}
