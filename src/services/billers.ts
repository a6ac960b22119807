import {
  bothLanguages,
  filled,
  flag,
  or,
  record,
  rows,
  word,
  type Read,
  type ReadBy,
} from './core/read'
import { CrudService } from './core/rest'

// The catalogue of the national bill network. Each level names the one above it.

export const billerCategory = record({
  id: word,
  code: word,
  name: bothLanguages,
  requestId: filled,
})
export type BillerCategoryItem = ReadBy<typeof billerCategory>

export const biller = record({
  code: filled,
  name: bothLanguages,
  requestId: filled,
  categoryRQid: word,
  categories: or(rows(billerCategory), []),
})
export type BillerItem = ReadBy<typeof biller>

export const billerService = record({
  requestId: filled,
  billerRQid: word,
  name: bothLanguages,
  /** "Prepaid" or "Postpaid" */
  type: word,
  serviceType: filled,
  billingNoRequired: or(flag, false),
  billers: or(rows(biller), []),
})
export type BillerServiceItem = ReadBy<typeof billerService>

export const serviceOption = record({
  billerServicesRQid: word,
  name: bothLanguages,
  identifier: filled,
  billerServices: or(rows(billerService), []),
})
export type ServiceOptionItem = ReadBy<typeof serviceOption>

/** A level is fetched whole and searched on the phone. */
const level =
  <Row>(entity: string, row: Read<Row>) =>
  () =>
    CrudService.Get(entity, row, {}, 0, 2000, '', '-1')

export const getBillerCategories = () => CrudService.Get('Categories', billerCategory)
export const getBillers = level('Billers', biller)
export const getBillerServices = level('BillerServices', billerService)
export const getServiceOptions = level('ServiceOptions', serviceOption)
