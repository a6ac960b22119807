/** Stores credentials and tokens, encrypted with a key that never leaves the phone or the browser. */
export type SecureStore = {
  get(key: string): Promise<string | null>
  set(key: string, value: string): Promise<void>
  delete(key: string): Promise<void>
}
