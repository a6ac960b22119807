import type { Unsubscribe } from '../app/types'
import type { Position } from '../location/types'

/** Whatever opens something rejects when the phone has nothing to open it with. */
export type Links = {
  /** The link that started the app, if one did. A browser takes it from `?link=` in the address. */
  initial(): Promise<string | null>
  onLink(listener: (link: string) => void): Unsubscribe
  /** An address as it is given to others. In a browser it may be written without its host. */
  absolute(url: string): string
  /** In a browser only a press of the holder's opens a new page, and only for a few seconds. */
  open(url: string): Promise<void>
  dial(number: string): Promise<void>
  /** The app's page in the phone's app store. */
  openStorePage(): Promise<void>
  /** Directions to a place in the phone's map app. */
  directions(to: Position): Promise<void>
}
