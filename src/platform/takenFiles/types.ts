/** The client's own files of photos, videos and picked documents. */
export type TakenFiles = {
  /** Deletes the files. `useTakenFiles` calls it when a flow closes, so flows don't have to. */
  discard(): Promise<void>
  /** Also deletes the thumbnails of contacts, which are needed until the sign-out. */
  discardAll(): Promise<void>
}
