import { listeners } from '../../utils/listeners'

/**
 * Fires when the server starts to answer in another language. Everything that shows server data
 * then fetches it again.
 */
export const serverLanguageChanged = listeners<void>()
