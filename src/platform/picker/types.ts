export type PickedFile = { uri: string; name: string; type: string; size?: number }

/** Each resolves to null when the holder picks nothing, and rejects a file that is of no use. */
export type Picker = {
  /** A JPEG in the size that the server takes, unless the picture is wanted whole. */
  pickImage(size?: 'whole'): Promise<PickedFile | null>
  /** One PDF, or a picture as above. */
  pickDocument(): Promise<PickedFile | null>
}
