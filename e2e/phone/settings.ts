import type { PhoneSettings as Steered } from '../../src/platform/simulatedPhone/types'

type Shared = Pick<
  Steered,
  'contacts' | 'permissions' | 'biometrics' | 'capture' | 'position' | 'hasNoLock'
>

/** The settings of a simulated phone and of its native modules. A road can change them while it runs. */
export type PhoneSettings = Shared & {
  language: 'en' | 'ar'
  /** The width of the screen in points: 390, or 360 for a small phone. */
  width: number
  /** Android's navigation bar with three buttons, which covers the client's lower edge. */
  hasButtons?: boolean
  isOffline?: boolean
  /** How many milliseconds the biometric prompt covers the client before it is answered. */
  promptTime?: number
  /** Video recordings end by themselves after this many milliseconds, as they do when a call comes in. */
  recordingTime?: number
  /** The screen is locked. An iPhone then can't read secure values that are stored as `WHEN_UNLOCKED`. */
  isLocked?: boolean
  /** The phone's storage is full. */
  isFull?: boolean
  /** Keychains whose key the phone has lost. Android then neither reads nor writes their values. */
  lostKeychains?: string[]
  /** An iPhone starts the client in the background when a silent push message arrives. */
  isInBackground?: boolean
  /** The file that is chosen in a picker; null if the picker is closed without a choice. */
  picked?: { name: string; mimeType: string } | null
  /** The day that is chosen in Android's date picker. Without it the picker is closed without a choice. */
  pickedDay?: Date
  /** The text of the QR code that the reader finds in a picture. */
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

/** The phone's storage, which outlasts a restart of the client. */
export const emptyStorage = () => ({
  plain: new Map<string, string>(),
  secure: new Map<string, { value: string; isForUnlocked: boolean }>(),
  files: new Map<string, Buffer>(),
})
export type Storage = ReturnType<typeof emptyStorage>
