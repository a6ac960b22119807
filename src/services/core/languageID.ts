import { isRTL } from '../../i18n'

/** The current language as services that take a `LanguageID` know it. */
export const languageID = () => (isRTL() ? '2' : '1')
