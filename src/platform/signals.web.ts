import type { AppState } from './app/types'
import { listeners } from '../utils/listeners'
import type { PushMessage } from './push/types'

/** What a phone tells the client, and in the browser the page does, or a test that steers it. */
export const signals = {
  state: listeners<AppState>(),
  link: listeners<string>(),
  message: listeners<PushMessage>(),
}
