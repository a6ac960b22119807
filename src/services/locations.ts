import type { LocalizedText } from '../i18n'
import { CrudService } from './CrudService'

/** A place where the holder gets at cash. */
export type NearbyLocation = {
  requestId: string
  title: LocalizedText
  address: LocalizedText
  /** As the client's table of cities has it, in capitals or not. */
  city: string
  latitude: number | string
  longitude: number | string
  mainImage: string
  openHours: string
  cashIn: boolean
  cashOut: boolean
}

export type LocationTypeItem = { requestId: string; name: LocalizedText; mainImage: string }

/** The locations of a type, by its `requestId`, or all; nothing when they can't be had. */
export const getLocationByType = (type = '') =>
  CrudService.Get<NearbyLocation>('Locations', { sortingField: 'city' }, 0, 2000, type).then(
    (reply) => reply.data?.items,
    () => undefined,
  )

export const getLocationTypes = () =>
  CrudService.Get<LocationTypeItem>('LocationTypes').then(
    (reply) => (reply.succeeded && reply.data?.items) || [],
    () => [],
  )
