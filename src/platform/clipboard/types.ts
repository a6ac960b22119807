export type Clipboard = {
  /** Keeps a text for the holder to paste elsewhere. */
  copy(text: string): Promise<void>
}
