import type { CameraTrouble } from '../camera/types'
import type { BiometricAnswer, BiometricKind } from '../biometrics/types'
import type { DeviceContact } from '../contacts/types'
import type { Os } from '../device/types'
import type { IntegrityIssue } from '../integrity/types'
import type { Position } from '../location/types'
import type { Face } from '../pictures/types'
import type { PermissionAnswer, PermissionName } from '../permissions/types'
import type { PushMessage } from '../push/types'

/** What a test can set. It is kept when the page reloads. */
export type PhoneSettings = {
  /** "android", unless the address has `?os=ios`. */
  os: Os
  contacts: DeviceContact[]
  /** Used instead of the browser's permissions. */
  permissions?: Partial<Record<PermissionName, PermissionAnswer>>
  /** One answer per prompt, the last one repeats. Unset, the browser's own authenticator is used. */
  biometrics?: { kind: BiometricKind; answers?: BiometricAnswer[] }
  /** What the camera sees. Unset, the browser's own camera is used. */
  capture?: {
    /** The lines of a document. */
    text?: string
    /** By default a face is in the middle of the view and looks straight ahead. */
    faces?: Partial<Face>[]
    /** URL of a picture that the camera sees. */
    picture?: string
    trouble?: CameraTrouble
  }
  /** Used when the browser can't tell its own position. */
  position: Position
  integrity?: IntegrityIssue
  /** Contactless payment. Unset, the phone doesn't offer it. */
  nfc?: {
    isSupported: boolean
    isEnabled: boolean
    /** The last four digits of the cards that can pay, and of the default card. */
    cards: string[]
    defaultCard?: string
    /** Adding a card fails. */
    refusesCards?: boolean
    /** Set by the client: the card that is waiting for a payment terminal. */
    armed?: string
    /** Set by the test: the terminal has taken the payment. */
    isPaid?: boolean
  }
  /** The phone has no screen lock. */
  hasNoLock?: boolean
  /** Ids of the cards in the phone's own wallet, and whether its holder cancels when a card is added. */
  wallet?: { cards: string[]; isCancelled?: boolean }
}

/** Tests control the simulated phone through the page's global variable `phone`. */
export type Phone = PhoneSettings & {
  /** Presses the hardware back button. */
  back(): void
  /** Puts the client in the background for that many milliseconds. */
  background(ms: number): Promise<void>
  /** Opens a deep link while the client runs. */
  open(link: string): void
  /** Delivers a push message. */
  push(message: PushMessage): void
  navigate: Navigate
}

export type Navigate = (route: string, params?: object) => void

declare global {
  var phone: Phone
}
