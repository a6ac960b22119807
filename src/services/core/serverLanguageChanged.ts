import { listeners } from '../../utils/listeners'

/** Told when the server answers in another language. Whatever shows an answer asks again. */
export const serverLanguageChanged = listeners<void>()
