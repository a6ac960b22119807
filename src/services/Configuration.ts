import { flag, or, record, word } from './core/read'
import { getBare } from './core/rest'

/** The server's settings that the client asks for by name. */
export const Configuration = {
  ApplePay: 'ApplePay',
  DailyLogin: 'DailyLogin',
  GoogleMapKey: 'GoogleMapKey',
  EnableTokenRegistration: 'EnableTokenRegistration',
} as const

const entry = record({ valueOfConfiguration: or(flag, false), stringKey: word })

export const getConfiguration = (TypeOfConfiguration: keyof typeof Configuration) =>
  getBare('Configuration', entry, { TypeOfConfiguration })
