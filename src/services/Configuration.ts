import { nonEmptyText, flag, or, record, rows, optionalText } from './core/read'
import { getBare } from './core/rest'

/** The server settings that can be requested by name. */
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

/** Feature switches of cards and billers. */
export const GetConfigurationCardsV2 = () =>
  getBare('Cards/GetConfigurationCard/v2', rows(cardFlag))
