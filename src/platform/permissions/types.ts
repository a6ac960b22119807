export type PermissionName = 'camera' | 'contacts' | 'location' | 'microphone' | 'notifications'

/** After "denied" the phone can prompt again; "blocked" can only be changed in its settings. */
export type PermissionAnswer = 'granted' | 'denied' | 'blocked'

export type Permissions = {
  check(name: PermissionName): Promise<PermissionAnswer>
  /** Prompts the holder, unless the permission is granted or blocked already. */
  request(name: PermissionName): Promise<PermissionAnswer>
  /** Opens the phone's settings of this app. False in browsers, where no page can open them. */
  openSettings(): Promise<boolean>
}
