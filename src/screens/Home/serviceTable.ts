import ArrowLeftRight from 'lucide/dist/esm/icons/arrow-left-right.mjs'
import Banknote from 'lucide/dist/esm/icons/banknote.mjs'
import CreditCard from 'lucide/dist/esm/icons/credit-card.mjs'
import Earth from 'lucide/dist/esm/icons/earth.mjs'
import HandCoins from 'lucide/dist/esm/icons/hand-coins.mjs'
import HeartHandshake from 'lucide/dist/esm/icons/heart-handshake.mjs'
import LinkIcon from 'lucide/dist/esm/icons/link.mjs'
import QrCode from 'lucide/dist/esm/icons/qr-code.mjs'
import ReceiptText from 'lucide/dist/esm/icons/receipt-text.mjs'
import Smartphone from 'lucide/dist/esm/icons/smartphone.mjs'
import Tickets from 'lucide/dist/esm/icons/tickets.mjs'
import type { TextKey } from '../../i18n'
import type { OpenRoutes } from '../../navigation/routes'
import type { Drawing } from '../../shared/components/content/Icon'
import type { Tone } from './tones'

/** A route with its parameters. */
export type Target = { route: keyof OpenRoutes; params?: object }

const to = <Name extends keyof OpenRoutes>(route: Name, params?: OpenRoutes[Name]): Target => ({
  route,
  params,
})

/** Picture and text of the pop-up that replaces a service until the wallet is active. */
export type Notice = { type: string; textTitle: string }

const notice = (type: string, textTitle = type): Notice => ({ type, textTitle })

export type Service = {
  label: TextKey
  icon: Drawing
  tone: Tone
  target: Target
  /** Path of the service's deep link. */
  path?: string
  /** Shown to wallets that are not active yet. Without it they may use the service. */
  notice?: Notice
  /** Further check before the service opens, see `gates.ts`. */
  gate?: 'cliq' | 'creditCard' | 'western' | 'cash'
  /** Analytics event for a press on the home page. */
  event?: string
  /** Pages on which the wallet in the setting `HiddenServicesWalletId` doesn't see the service. */
  hidden?: ('home' | 'all')[]
}

/** All services. Tiles, deep links and banners take their targets from this table. */
export const services = {
  transfer: {
    label: 'TransferMoney.Transfer',
    icon: ArrowLeftRight,
    tone: 'blue',
    target: to('TransferMoneySlackSlackScreen'),
    path: 'moneytransfer',
    notice: notice('transfer', 'transferMoney'),
    gate: 'cliq',
  },
  bills: {
    label: 'Bills.PayBills',
    icon: ReceiptText,
    tone: 'green',
    target: to('BillersStackScreen'),
    path: 'paybills',
    notice: notice('PayBills'),
  },
  lines: {
    label: '079offers.TelecomSerivce',
    icon: Smartphone,
    tone: 'pink',
    target: to('RechargeStackScreen'),
    path: 'recharge',
    notice: notice('recharge'),
  },
  creditCard: {
    label: 'DigitalVoucher.Cards',
    icon: CreditCard,
    tone: 'blue',
    target: to('CreditCardRequestScreen'),
    path: 'creditcard',
    notice: notice('transfer', 'cards'),
    gate: 'creditCard',
  },
  western: {
    label: 'IRFlow.International',
    icon: Earth,
    tone: 'navy',
    target: to('InternationalRemittancesSlackScreen'),
    path: 'western',
    notice: notice('International'),
    gate: 'western',
    event: 'WesternPress',
  },
  vouchers: {
    label: 'DigitalVoucher.Title',
    icon: Tickets,
    tone: 'pink',
    target: to('MainDigitalVouchers'),
    path: 'digitalvouchers',
    notice: notice('eVoucher'),
    hidden: ['home', 'all'],
  },
  cash: {
    label: 'CICO.INOut',
    icon: Banknote,
    tone: 'green',
    target: to('CashInStackScreen'),
    path: 'cashin',
    notice: notice('cashInOut'),
    gate: 'cash',
  },
  qr: {
    label: 'MerchantFlow.QrCode',
    icon: QrCode,
    tone: 'navy',
    target: to('QRReader'),
  },
  donations: {
    label: 'CorporateFlow.Corporate',
    icon: HeartHandshake,
    tone: 'pink',
    target: to('CorporateSlackScreen'),
    path: 'corporate',
    notice: notice('Corporate'),
    hidden: ['home'],
  },
  moneyRequests: {
    label: 'RequestMoney.RequestMoney',
    icon: HandCoins,
    tone: 'green',
    target: to('TransferRequestStackScreen'),
    path: 'moneyrequests',
    notice: notice('RequestMoney'),
  },
  payMeLinks: {
    label: 'RuzOvEriv.ScreenTitle',
    icon: LinkIcon,
    tone: 'blue',
    target: to('RuzOvErivStackScreen'),
    path: 'paymelinks',
    notice: notice('RequestMoney'),
  },
} satisfies Record<string, Service>

export type ServiceName = keyof typeof services
export const serviceOf = (name: ServiceName): Service => services[name]

/** Deep links to screens that are no services. */
const pages: Record<string, Target> = {
  homedl: to('HomeScreen'),
  internetoffers: to('RechargeStackScreen', {
    screen: 'Recharge',
    params: { selectedTabFromNavigation: 1 },
  }),
  cashout: to('CashOutStackScreen'),
  merchant: to('Merchant'),
  promotions: to('PromotionsScreen'),
  offers: to('offers'),
  mycards: to('CardsStackScreen'),
  transactionshome: to('TransactionsHome'),
  notification: to('NotificationStackScreen'),
  nearby: to('Nearby'),
  myprofile: to('MyProfileStackScreen'),
  cliq: to('Cliq'),
  chargesandlimitsm: to('ListOfChargeAndLimits'),
  changepassword: to('ChangePassword'),
  changepin: to('ChangePin'),
}

/** Targets of all deep links, by path. */
export const links = new Map(Object.entries(pages))
for (const { path, target } of Object.values<Service>(services)) if (path) links.set(path, target)

const isVisible = (name: ServiceName, place: 'home' | 'all', walletId: string, hiddenFor: string) =>
  !serviceOf(name).hidden?.includes(place) || (!!walletId && walletId !== hiddenFor)

/** Filters the services that a wallet sees on a page. */
export const visibleTo =
  (place: 'home' | 'all', walletId = '', hiddenFor: string) =>
  (names: readonly ServiceName[]) =>
    names.filter((name) => isVisible(name, place, walletId, hiddenFor))
