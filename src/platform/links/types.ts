import type { Unsubscribe } from '../app/types'
import type { Position } from '../location/types'

/** Every function that opens something rejects if the phone has no app for it. */
export type Links = {
  /** The deep link that started the app, or null. In browsers it is the address's `?link=`. */
  initial(): Promise<string | null>
  onLink(listener: (link: string) => void): Unsubscribe
  /** Adds the host to a URL for sharing it. In browsers the server's URL may have none. */
  absolute(url: string): string
  /** Browsers block new pages unless the holder has pressed something in the last few seconds. */
  open(url: string): Promise<void>
  dial(number: string): Promise<void>
  /** Opens the client's page in the phone's app store. */
  openStorePage(): Promise<void>
  /** Opens the phone's map app with directions to a place. */
  directions(to: Position): Promise<void>
}
