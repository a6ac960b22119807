import type { CameraTrouble } from '../camera/types'
import type { BiometricAnswer, BiometricKind } from '../biometrics/types'
import type { DeviceContact } from '../contacts/types'
import type { Os } from '../device/types'
import type { IntegrityIssue } from '../integrity/types'
import type { Position } from '../location/types'
import type { Face } from '../pictures/types'
import type { PermissionAnswer, PermissionName } from '../permissions/types'
import type { PushMessage } from '../push/types'

/** What may be set; it outlives a reload of the page. */
export type PhoneSettings = {
  /** "android", or what `?os=ios` in the address says. */
  os: Os
  contacts: DeviceContact[]
  /** Answers in place of the browser's own. */
  permissions?: Partial<Record<PermissionName, PermissionAnswer>>
  /** One answer for each prompt; the last one stays. Unset, the browser's own authenticator is asked. */
  biometrics?: { kind: BiometricKind; answers?: BiometricAnswer[] }
  /** What the camera sees; unset, the browser's own camera is opened and read. */
  capture?: {
    /** A document, as lines of text. */
    text?: string
    /** Each looks straight ahead from the middle of the view but for what is said of it. */
    faces?: Partial<Face>[]
    /** The address of a picture that the camera is held before. */
    picture?: string
    trouble?: CameraTrouble
  }
  /** Where the phone is, for browsers that may not tell. */
  position: Position
  integrity?: IntegrityIssue
  /** A phone that can pay at a till; unset, it is one that never shows a way to it. */
  nfc?: {
    isSupported: boolean
    isEnabled: boolean
    /** The last four digits of the cards that are ready, and of the one that pays when none is chosen. */
    cards: string[]
    defaultCard?: string
    /** The phone takes no further card. */
    refusesCards?: boolean
    /** The card that waits for a till now; set by the client. */
    armed?: string
    /** Set it to have the till take the money. */
    isPaid?: boolean
  }
  /** The phone itself asks for no code, finger or face. */
  hasNoLock?: boolean
  /** What the phone's own wallet holds, by the server's ids, and whether its holder gives up adding. */
  wallet?: { cards: string[]; isCancelled?: boolean }
}

/** Steers the phone that the browser stands in for, as `phone` in the page's global scope. */
export type Phone = PhoneSettings & {
  /** Presses the hardware back button. */
  back(): void
  /** Leaves the client and comes back to it after that many milliseconds. */
  background(ms: number): Promise<void>
  /** A link arrives while the client runs. */
  open(link: string): void
  /** A push message arrives. */
  push(message: PushMessage): void
  navigate: Navigate
}

export type Navigate = (route: string, params?: object) => void

declare global {
  var phone: Phone
}
