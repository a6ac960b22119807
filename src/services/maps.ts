import type { Position } from '../platform/location/types'
import { settings } from '../settings'
import { joinAddress } from '../utils/addresses'
import { done, mapAnswer, refused, unknown, type Answer } from './core/answer'
import { answerOf } from './core/answerOf'
import { fetchExternal } from './core/fetchExternal'
import { nonEmptyText, number, record, rows, text, optionalText, type Read } from './core/read'
import { getConfiguration } from './Configuration'

/**
 * Calls the maps service in English, whatever the current language: our server expects English
 * addresses.
 */
const ask = <Data>(path: string, query: Record<string, string>, read: Read<Data>) =>
  answerOf(async () => {
    const search = new URLSearchParams({ ...query, language: 'en' })
    // The URL contains the API key, and an error would quote it.
    const reply = await fetchExternal(`${joinAddress(settings.MAPS_URL, path)}?${search}`).catch(
      () => undefined,
    )
    return done(read(reply))
  })

/** All names are in English. */
export type PickedAddress = { country: string; city: string; street: string }

const results = record({
  results: rows(
    record({
      types: rows(text),
      formatted_address: optionalText,
      address_components: rows(record({ types: rows(text), long_name: optionalText })),
    }),
  ),
})

/** Finds the address at a position. Refused when there is none. */
export async function addressAt(position: Position): Promise<Answer<PickedAddress>> {
  const configured = await getConfiguration('GoogleMapKey')
  if (configured.outcome !== 'done') return unknown
  const { latitude, longitude } = position
  const answer = await ask(
    'geocode/json',
    { latlng: `${latitude},${longitude}`, key: configured.data.stringKey },
    results,
  )
  if (answer.outcome !== 'done') return answer
  const all = answer.data.results
  const isStreet = ({ types }: (typeof all)[number]) =>
    types.includes('route') || types.includes('neighborhood')
  const found = all.find(isStreet) ?? all[0]
  if (!found) return refused()

  const part = (type: string) =>
    found.address_components.findLast(({ types }) => types.includes(type))?.long_name ?? ''
  return done({
    country: part('country'),
    city: part('locality'),
    // "Unnamed Road" is useless as an address.
    street: /unnamed/i.test(found.formatted_address) ? '' : found.formatted_address,
  })
}

/** The name of Jordan in both languages. An address without a country is taken to be in Jordan. */
const JORDAN = /^(jordan|(\u0627\u0644)?[\u0622\u0623\u0627]\u0631\u062f\u0646)?$/i

export const isInJordan = ({ country }: PickedAddress) => JORDAN.test(country)

const predictions = record({
  predictions: rows(record({ place_id: nonEmptyText, description: nonEmptyText })),
})
export type FoundPlace = { place_id: string; description: string }

/** Searches places in Jordan by the beginning of their names. */
export const searchPlaces = async (input: string) =>
  mapAnswer(
    await ask(
      'place/autocomplete/json',
      { input, components: 'country:jo', key: settings.PLACES_KEY },
      predictions,
    ),
    (found) => found.predictions,
  )

const details = record({
  result: record({ geometry: record({ location: record({ lat: number, lng: number }) }) }),
})

export const positionOf = async ({ place_id }: FoundPlace) =>
  mapAnswer(
    await ask(
      'place/details/json',
      { place_id, fields: 'geometry', key: settings.PLACES_KEY },
      details,
    ),
    ({ result: { geometry } }): Position => ({
      latitude: geometry.location.lat,
      longitude: geometry.location.lng,
    }),
  )
