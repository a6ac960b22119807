export type StoreRating = {
  /** Offers to rate the app, where the phone does that inside of it. The phone decides how often. */
  ask(): Promise<void>
}
