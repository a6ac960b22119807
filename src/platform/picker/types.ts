export type PickedFile = { uri: string; name: string; type: string; size?: number }

/** Each resolves to null when the holder picks nothing, and rejects a file that is of no use. */
export type Picker = {
  /** Needs the permission "camera". Browsers have no camera page of their own: ours takes the photo. */
  takePhoto?(): Promise<PickedFile | null>
  /** In the size that the server takes, unless it is wanted whole. */
  pickImage(size?: 'whole'): Promise<PickedFile | null>
  /** One picture or PDF. */
  pickDocument(): Promise<PickedFile | null>
}
