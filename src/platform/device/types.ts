export type Os = 'android' | 'ios'

export type Device = {
  /** The platform whose rules the client follows. In browsers the simulated phone's, by default Android. */
  os: Os
  /** The system's name as the server knows it: "Android" or "iOS". */
  osName: string
  /** The system's version, such as "15". */
  osVersion: string
  /** The phone's model name. */
  model: string
  /** The model as shown in the holder's list of devices: on Android with its brand. */
  fullModel: string
  /** The name that the owner gave the phone. */
  ownName: string
  /** The version shown in the app store, such as "3.5.0". */
  appVersion: string
  /** False in browsers, which load the newest client at each start. */
  isFromStore: boolean
  /** Differs between builds of the same version. */
  buildNumber: string
  /** One id per phone or browser profile, kept until its storage is cleared. */
  id(): Promise<string>
  /** The device's locale identifier, such as "ar_JO". */
  locale(): string
  /** False on phones that come without Google's services. */
  hasGoogleServices(): Promise<boolean>
}
