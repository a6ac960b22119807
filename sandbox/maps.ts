import { json, type Answer, type Incoming } from './http'

/** The streets that the simulated maps service knows. */
const streets: [street: string, city: string, latitude: number, longitude: number][] = [
  ['Rainbow Street', 'Amman', 31.9506, 35.9237],
  ['Queen Rania Street', 'Amman', 32.0135, 35.8722],
  ['Mecca Street', 'Amman', 31.9763, 35.8568],
  ['Wakalat Street', 'Amman', 31.9571, 35.8612],
  ['King Abdullah I Street', 'Amman', 31.9692, 35.9505],
  ['University Street', 'Irbid', 32.5384, 35.8519],
  ['Army Street', 'Zarqa', 32.0727, 36.0881],
  ['Hammam Street', 'As-Salt', 32.0392, 35.7272],
  ['King Talal Street', 'Madaba', 31.7165, 35.7939],
  ['Wasfi Al Tal Street', 'Jerash', 32.2808, 35.8993],
  ['Al Qalah Street', 'Karak', 31.1853, 35.7048],
  ['An Nahda Street', 'Aqaba', 29.5267, 35.0078],
]

/** In degrees. A place farther than this from all streets has no address. */
const NEAR = 0.2
const jordan = { south: 29.1, north: 33.4, west: 34.9, east: 39.4 }

const part = (long_name: string, ...types: string[]) => ({
  long_name,
  short_name: long_name,
  types,
})
const country = (name: string) => part(name, 'country', 'political')

const distance = (latitude: number, longitude: number) => (street: (typeof streets)[number]) =>
  Math.hypot(street[2] - latitude, street[3] - longitude)

function addressesAt(latlng = '') {
  const [latitude = NaN, longitude = NaN] = latlng.split(',').map(Number)
  const isInside =
    latitude > jordan.south &&
    latitude < jordan.north &&
    longitude > jordan.west &&
    longitude < jordan.east
  if (!isInside)
    return [
      {
        types: ['route'],
        formatted_address: 'Hauptstraße, Berlin, Germany',
        address_components: [part('Berlin', 'locality', 'political'), country('Germany')],
      },
    ]
  const away = distance(latitude, longitude)
  const [street, city] = streets.toSorted((one, other) => away(one) - away(other))[0]!
  const whole = { types: ['country', 'political'], formatted_address: 'Jordan' }
  if (!streets.some((one) => away(one) < NEAR))
    return [{ ...whole, address_components: [country('Jordan')] }]
  return [
    { ...whole, address_components: [country('Jordan')] },
    {
      types: ['route'],
      formatted_address: `${street}, ${city}, Jordan`,
      address_components: [
        part(street, 'route'),
        part(city, 'locality', 'political'),
        country('Jordan'),
      ],
    },
  ]
}

type Answering = (query: Record<string, string>) => object

/** Simulates the maps service: addresses of positions, and places by their names. */
export const mapsServices: Record<string, (_: unknown, incoming: Incoming) => Answer> =
  Object.fromEntries(
    Object.entries({
      'geocode/json': ({ latlng }) => ({ status: 'OK', results: addressesAt(latlng) }),
      'place/autocomplete/json': ({ input = '' }) => ({
        status: 'OK',
        predictions: streets.flatMap(([street, city], index) => {
          const description = `${street}, ${city}, Jordan`
          const isMeant = description.toLowerCase().includes(input.toLowerCase())
          return isMeant ? { place_id: String(index), description } : []
        }),
      }),
      'place/details/json': ({ place_id }) => {
        const [, , lat, lng] = streets[Number(place_id)] ?? []
        return { status: 'OK', result: { geometry: { location: { lat, lng } } } }
      },
    } satisfies Record<string, Answering>).map(([path, answer]: [string, Answering]) => [
      `GET maps/${path}`,
      (_, { query }) => json(answer(query)),
    ]),
  )
