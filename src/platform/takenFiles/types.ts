/** The copies that the client has of what its holder photographed, filmed or picked. */
export type TakenFiles = {
  /** Removes them. Flows don't call it: `useTakenFiles` does when they end. */
  discard(): Promise<void>
  /** Removes the pictures of the holder's contacts, too, which pages show until the sign-out. */
  discardAll(): Promise<void>
}
