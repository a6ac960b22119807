import type { Position } from '../location/types'
import type { Unsubscribe } from '../app/types'

export type Links = {
  /** The link that started the app, if one did. */
  initial(): Promise<string | null>
  onLink(listener: (link: string) => void): Unsubscribe
  open(url: string): Promise<void>
  dial(number: string): Promise<void>
  /** The app's page in the phone's app store. */
  openStorePage(): Promise<void>
  /** Directions to a place in the phone's map app. */
  directions(to: Position, from?: Position): Promise<void>
}
