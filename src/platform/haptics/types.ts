/** Vibrations. They do nothing on a phone that can't vibrate or where vibration is switched off. */
export type Haptics = {
  /** After one step of several. */
  impactLight(): void
  /** After the last step. */
  notificationSuccess(): void
}
