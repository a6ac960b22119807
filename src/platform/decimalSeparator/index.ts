import { getLocales } from 'expo-localization'

/** What separates decimals in the phone's region: "." in Jordan, "," in Germany. */
export const decimalSeparator = () => getLocales()[0].decimalSeparator ?? '.'
