import { isRTL } from '../../i18n'

/** The current language as the `LanguageID` of services: "1" English, "2" Arabic. */
export const languageID = () => (isRTL() ? '2' : '1')
