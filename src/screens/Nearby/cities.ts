import type { Position } from '../../platform/location/types'

export type City = { name: string; location: Position }

const city = (name: string, latitude: number, longitude: number): City => ({
  name,
  location: { latitude, longitude },
})

/** The server's locations carry these names, so they are the same in both languages. */
export const citiesLocation = [
  city('Amman', 31.954108020623945, 35.91057290633287),
  city('Madaba', 31.7193, 35.7932),
  city('Balqa', 32.03675410762466, 35.728818223083884),
  city('As-Salt', 32.0346, 35.7269),
  city('Jerash', 32.274795495599555, 35.89606684228372),
  city('Zarqa', 32.06092125077045, 36.09422931890089),
  city('Tafilah', 30.833792285379005, 35.6160766451631),
  city('Irbid', 32.556895035012204, 35.84688555037903),
  city('Karak', 31.185679090374144, 35.704938576967265),
  city('Al-Mafraq', 32.3417, 36.202),
  city('Ajloun', 32.3326, 35.7517),
  city('Aqaba', 29.5321, 35.0063),
] as const
