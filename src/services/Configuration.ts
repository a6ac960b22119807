import { httpClient } from './httpClient'

/** The server's settings that the client asks for by name. */
export const Configuration = {
  ApplePay: 'ApplePay',
  DailyLogin: 'DailyLogin',
  GoogleMapKey: 'GoogleMapKey',
  EnableTokenRegistration: 'EnableTokenRegistration',
} as const

type ConfigurationEntry = { valueOfConfiguration: boolean; stringKey: string }

/** The entry itself, without an envelope; nothing when it can't be read. */
export const getConfiguration = (TypeOfConfiguration: keyof typeof Configuration) =>
  httpClient
    .get<ConfigurationEntry>('Configuration', { TypeOfConfiguration })
    .catch(() => undefined)
