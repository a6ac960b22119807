/** Credentials and tokens, encrypted under a key that the phone (or the browser) keeps to itself. */
export type SecureStore = {
  get(key: string): Promise<string | null>
  set(key: string, value: string): Promise<void>
  delete(key: string): Promise<void>
}
