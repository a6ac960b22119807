export type PickedFile = { uri: string; name: string; type: string; size?: number }

/** Each resolves to null when the holder picks nothing. */
export type Picker = {
  takePhoto(): Promise<PickedFile | null>
  pickImage(): Promise<PickedFile | null>
  pickDocument(): Promise<PickedFile | null>
}
