import { localized, type LocalizedText } from '../../i18n'
import type { Position } from '../../platform/location/types'

/** `name` is the city's name in the server's locations. */
export type City = { name: string; title: LocalizedText; location: Position }

const city = (name: string, arabic: string, latitude: number, longitude: number): City => ({
  name,
  title: { english: name, arabic },
  location: { latitude, longitude },
})

export const citiesLocation = [
  city('Amman', 'عمّان', 31.954108020623945, 35.91057290633287),
  city('Madaba', 'مأدبا', 31.7193, 35.7932),
  city('Balqa', 'البلقاء', 32.03675410762466, 35.728818223083884),
  city('As-Salt', 'السلط', 32.0346, 35.7269),
  city('Jerash', 'جرش', 32.274795495599555, 35.89606684228372),
  city('Zarqa', 'الزرقاء', 32.06092125077045, 36.09422931890089),
  city('Tafilah', 'الطفيلة', 30.833792285379005, 35.6160766451631),
  city('Irbid', 'إربد', 32.556895035012204, 35.84688555037903),
  city('Karak', 'الكرك', 31.185679090374144, 35.704938576967265),
  city('Al-Mafraq', 'المفرق', 32.3417, 36.202),
  city('Ajloun', 'عجلون', 32.3326, 35.7517),
  city('Aqaba', 'العقبة', 29.5321, 35.0063),
] as const

const isSame = (one: string, other: string) => one.toLowerCase() === other.toLowerCase()

export const isIn = (location: { city: string }, city: City) => isSame(location.city, city.name)

/** Some locations are in this city, but the filter doesn't list it. */
const maan = { name: "Ma'an", title: { english: "Ma'an", arabic: 'معان' } }

/** Translates a location's city. Unknown cities are returned unchanged. */
export const cityText = (name: string) =>
  localized([...citiesLocation, maan].find((city) => isSame(city.name, name))?.title) || name
