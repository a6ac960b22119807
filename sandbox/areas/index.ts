import type { Area } from '../define'
import { seedOutside } from '../outside'
import { seedTariff } from '../tariff'
import announcements from './announcements'
import appVersions from './appVersions'
import banners from './banners'
import billers from './billers'
import billInquiries from './billInquiries'
import billNetwork from './billNetwork'
import billPayments from './billPayments'
import cards from './cards'
import cash from './cash'
import cliq from './cliq'
import closing from './closing'
import configuration from './configuration'
import creditCardApplications from './creditCardApplications'
import creditCards from './creditCards'
import devices from './devices'
import digitalVouchers from './digitalVouchers'
import donations from './donations'
import favourites from './favourites'
import fees from './fees'
import history from './history'
import kyc from './kyc'
import limits from './limits'
import lines from './lines'
import locations from './locations'
import lookups from './lookups'
import merchants from './merchants'
import moneyRequests from './moneyRequests'
import notifications from './notifications'
import participants from './participants'
import payMeLinks from './payMeLinks'
import promotions from './promotions'
import questions from './questions'
import receipts from './receipts'
import registration from './registration'
import registrationLookups from './registrationLookups'
import registry from './registry'
import remittances from './remittances'
import returns from './returns'
import session from './session'
import spending from './spending'
import statements from './statements'
import terms from './terms'
import tickets from './tickets'
import topups from './topups'
import transfers from './transfers'
import uploads from './uploads'
import wallets from './wallets'

/** All areas of the middleware. Their seeds are merged in this order. */
export const areas: Area[] = [
  { seed: seedOutside },
  { seed: seedTariff },
  wallets,
  history,
  notifications,
  session,
  devices,
  favourites,
  announcements,
  banners,
  promotions,
  billers,
  billInquiries,
  digitalVouchers,
  donations,
  locations,
  configuration,
  appVersions,
  registration,
  registrationLookups,
  registry,
  lookups,
  terms,
  questions,
  kyc,
  cliq,
  limits,
  participants,
  transfers,
  fees,
  moneyRequests,
  payMeLinks,
  remittances,
  cards,
  creditCards,
  creditCardApplications,
  topups,
  lines,
  billNetwork,
  merchants,
  cash,
  billPayments,
  returns,
  spending,
  statements,
  receipts,
  uploads,
  closing,
  tickets,
]
