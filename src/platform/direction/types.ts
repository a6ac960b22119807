export type Direction = {
  /** Which way the page runs. On a phone only the root view's own style decides. */
  set(dir: 'ltr' | 'rtl', language: string): void
}
