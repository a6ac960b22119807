export type PermissionName = 'camera' | 'contacts' | 'location' | 'microphone' | 'notifications'

/** "denied" may be asked again; "blocked" is changed in the phone's settings only. */
export type PermissionAnswer = 'granted' | 'denied' | 'blocked'

export type Permissions = {
  check(name: PermissionName): Promise<PermissionAnswer>
  /** Asks the holder where the phone still lets us ask. */
  request(name: PermissionName): Promise<PermissionAnswer>
  /** False where only the holder can find them. */
  openSettings(): Promise<boolean>
}
