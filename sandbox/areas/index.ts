import type { Area } from '../define'
import { seedOutside } from '../outside'
import appVersions from './appVersions'
import configuration from './configuration'
import devices from './devices'
import favourites from './favourites'
import payMeLinks from './payMeLinks'
import registration from './registration'
import registry from './registry'
import session from './session'
import terms from './terms'
import topups from './topups'
import transfers from './transfers'
import uploads from './uploads'
import wallets from './wallets'

/** Every area of the middleware. Seeds are laid over each other in this order. */
export const areas: Area[] = [
  { seed: seedOutside },
  wallets,
  session,
  devices,
  favourites,
  configuration,
  appVersions,
  registration,
  registry,
  terms,
  transfers,
  payMeLinks,
  topups,
  uploads,
]
