import {
  bothLanguages,
  nonEmptyText,
  flag,
  or,
  record,
  rows,
  optionalText,
  type Read,
  type ReadBy,
} from './core/read'
import { CrudService } from './core/rest'

// The catalogue of the national bill network. Each row refers to its parent: service to biller,
// biller to category.

export const billerCategory = record({
  id: optionalText,
  code: optionalText,
  name: bothLanguages,
  requestId: nonEmptyText,
})
export type BillerCategoryItem = ReadBy<typeof billerCategory>

export const biller = record({
  code: nonEmptyText,
  name: bothLanguages,
  requestId: nonEmptyText,
  categoryRQid: optionalText,
  categories: or(rows(billerCategory), []),
})
export type BillerItem = ReadBy<typeof biller>

export const billerService = record({
  requestId: nonEmptyText,
  billerRQid: optionalText,
  name: bothLanguages,
  /** "Prepaid" or "Postpaid" */
  type: optionalText,
  serviceType: nonEmptyText,
  billingNoRequired: or(flag, false),
  billers: or(rows(biller), []),
})
export type BillerServiceItem = ReadBy<typeof billerService>

export const serviceOption = record({
  billerServicesRQid: optionalText,
  name: bothLanguages,
  identifier: nonEmptyText,
  billerServices: or(rows(billerService), []),
})
export type ServiceOptionItem = ReadBy<typeof serviceOption>

/** Fetches a whole level of the catalogue, which is searched on the phone. */
const level =
  <Row>(entity: string, row: Read<Row>) =>
  () =>
    CrudService.Get(entity, row, {}, 0, 2000, '', '-1')

export const getBillerCategories = () => CrudService.Get('Categories', billerCategory)
export const getBillers = level('Billers', biller)
export const getBillerServices = level('BillerServices', billerService)
export const getServiceOptions = level('ServiceOptions', serviceOption)
