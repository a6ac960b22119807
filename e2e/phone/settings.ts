import type { PhoneSettings as Steered } from '../../src/platform/simulatedPhone/types'

type Shared = Pick<
  Steered,
  'contacts' | 'permissions' | 'biometrics' | 'capture' | 'position' | 'hasNoLock'
>

/** What a road says of the phone and of what its native side does. All of it may change on the way. */
export type PhoneSettings = Shared & {
  language: 'en' | 'ar'
  /** In points: 390, or 360 for a small phone. */
  width: number
  /** Android's bar with three buttons, which lies over the client's lower edge. */
  hasButtons?: boolean
  isOffline?: boolean
  /** For how many milliseconds the prompt for a finger or face is in front before it is answered. */
  promptTime?: number
  /** After how many milliseconds a film ends by itself, such as when somebody calls. */
  filmTime?: number
  /** Nobody has unlocked the phone, so an iPhone hands over only keys that are kept for that. */
  isLocked?: boolean
  /** The file that is chosen in a picker; null for a holder who chooses none. */
  picked?: { name: string; mimeType: string } | null
  /** The day that is chosen in Android's calendar; without one it is closed. */
  pickedDay?: Date
  /** What the QR reader finds in a picture. */
  code?: string
  /** The link that starts the client. */
  link?: string
}

export const usual: PhoneSettings = {
  language: 'en',
  width: 390,
  contacts: [
    { name: 'Lina Haddad', numbers: ['+962 79 123 4501'] },
    { name: 'Omar Khatib', numbers: ['0781234502', '06 552 3102'] },
    { name: 'سارة العبدالله', numbers: ['0771234503'] },
  ],
  position: { latitude: 31.9506, longitude: 35.9237 },
  picked: { name: 'slip.pdf', mimeType: 'application/pdf' },
}

/** What a phone keeps while the client is closed. */
export const emptyStorage = () => ({
  plain: new Map<string, string>(),
  secure: new Map<string, { value: string; isForUnlocked: boolean }>(),
  files: new Map<string, Buffer>(),
})
export type Storage = ReturnType<typeof emptyStorage>
