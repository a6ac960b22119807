import { bothLanguages, filled, or, record, rows, someLists, word, type ReadBy } from './core/read'
import { CrudService, post } from './core/rest'

/** One of the operator's own amounts. */
export const vozaTopup = record({ type: word, amount: filled, taxedAmount: word })

/** What another network sells. */
const topupService = record({
  serviceName: bothLanguages,
  serviceType: filled,
  code: filled,
  servicesOptions: or(rows(record({ name: bothLanguages, identifier: filled })), []),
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
