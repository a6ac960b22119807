/** Lets the phone be felt, in silence on one that can't or whose owner doesn't want it. */
export type Haptics = {
  /** A step is done. */
  impactLight(): void
  /** All is done. */
  notificationSuccess(): void
}
