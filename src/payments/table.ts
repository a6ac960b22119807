import type { Payment, PaymentOf, PaymentType } from './descriptor'
import type { Family, Rules } from './rules'

const bills = () => import('./bills')
const cards = () => import('./cards')
const cash = () => import('./cash')
const recharge = () => import('./recharge')
const remittance = () => import('./remittance')
const shops = () => import('./shops')
const transfers = () => import('./transfers')

/** The file with each type's rules, loaded with the first payment that needs it. */
const families: { [Type in PaymentType]: () => Promise<{ default: Family<Type> }> } = {
  ACTBills: bills,
  AgriEng: bills,
  BillersPostPaid: bills,
  BillersPrePaid: bills,
  'Cash In': cash,
  'Cash Out': cash,
  ChargeCard: cards,
  Corporate: shops,
  CreditCard: cards,
  'Digital Voucher': shops,
  IBAN: transfers,
  'International Remittances': remittance,
  MadaBills: bills,
  Merchant: shops,
  'Money Transfer': transfers,
  'Monthly Subscription Recharge': recharge,
  Offers079: recharge,
  PrepaidCard: cards,
  'Return Payment': transfers,
  TalabatBills: bills,
  TopUp: recharge,
  TransferRequest: transfers,
  VozaBills: bills,
}

/** False for a type of another release, which a link or a stored payment may have. */
export const isKnownType = ({ paymentType }: Payment) => Object.hasOwn(families, paymentType)

export async function loadRules<Type extends PaymentType>({ paymentType }: PaymentOf<Type>) {
  const family = await families[paymentType]()
  return (family.default as Record<PaymentType, unknown>)[paymentType] as Rules
}
