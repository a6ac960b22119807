import { nonEmptyText, flag, or, record, rows, optionalText } from './core/read'
import { getBare } from './core/rest'

/** The server's settings that the client asks for by name. */
export const Configuration = {
  ApplePay: 'ApplePay',
  DailyLogin: 'DailyLogin',
  GoogleMapKey: 'GoogleMapKey',
  EnableTokenRegistration: 'EnableTokenRegistration',
} as const

const entry = record({ valueOfConfiguration: or(flag, false), stringKey: optionalText })

export const getConfiguration = (TypeOfConfiguration: keyof typeof Configuration) =>
  getBare('Configuration', entry, { TypeOfConfiguration })

const cardFlag = record({
  typeOfConfiguration: nonEmptyText,
  valueOfConfiguration: or(flag, false),
})

/** What cards and billers offer at present, switch by switch. */
export const GetConfigurationCardsV2 = () =>
  getBare('Cards/GetConfigurationCard/v2', rows(cardFlag))
