/** The copies that the client has of what its holder photographed, filmed or picked. */
export type TakenFiles = {
  /** Removes all of them. Flows don't call it: `useTakenFiles` does when they end. */
  discard(): Promise<void>
}
