export type PickedFile = { uri: string; name: string; type: string; size?: number }

/** Both functions resolve to null when the holder cancels, and reject when the file has a wrong type. */
export type Picker = {
  /** Picks a picture, as a JPEG that fits the server's limits. With 'whole' it keeps its size. */
  pickImage(size?: 'whole'): Promise<PickedFile | null>
  /** Picks a PDF, or a picture as above. */
  pickDocument(): Promise<PickedFile | null>
}
