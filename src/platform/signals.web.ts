import type { AppState } from './app/types'
import { listeners } from '../utils/listeners'
import type { PushMessage } from './push/types'

/** System events that a phone sends to the client. In a browser the page or a test sends them. */
export const signals = {
  state: listeners<AppState>(),
  link: listeners<string>(),
  message: listeners<PushMessage>(),
}
