/** Unencrypted storage that survives a restart. Never for a credential, a token or a code. */
export type PlainStore = {
  get(key: string): Promise<string | null>
  set(key: string, value: string): Promise<void>
  delete(key: string): Promise<void>
}
