export type StoreRating = {
  /** Opens the phone's in-app rating dialog, if it has one. The phone limits how often it shows. */
  ask(): Promise<void>
}
