/**
 * Stores credentials and tokens, encrypted with a key that never leaves the phone or the browser. What can't be stored,
 * such as because the storage is full, lasts until the client ends, so that `set` and `delete` never reject.
 */
export type SecureStore = {
  get(key: string): Promise<string | null>
  set(key: string, value: string): Promise<void>
  delete(key: string): Promise<void>
}
