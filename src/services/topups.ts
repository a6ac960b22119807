import {
  bothLanguages,
  nonEmptyText,
  or,
  record,
  rows,
  someLists,
  optionalText,
  type ReadBy,
} from './core/read'
import { CrudService, post } from './core/rest'

/** A top-up amount for lines of Voza itself. */
export const vozaTopup = record({
  type: optionalText,
  amount: nonEmptyText,
  taxedAmount: optionalText,
})

/** A top-up product of another network. */
const topupService = record({
  serviceName: bothLanguages,
  serviceType: nonEmptyText,
  code: nonEmptyText,
  servicesOptions: or(rows(record({ name: bothLanguages, identifier: nonEmptyText })), []),
})
export type TopupService = ReadBy<typeof topupService>

export const topups = someLists({
  voza: rows(vozaTopup),
  orange: rows(topupService),
  umniah: rows(topupService),
})
export type Topups = ReadBy<typeof topups>

export const getTopups = () => post('VozaVouchers/GetTopups', {}, topups)

export const getVozaVouchers = () =>
  CrudService.Get('VozaVouchers', vozaTopup, { sortingField: 'Amount' })
