export type Direction = {
  /** Sets the page's direction and language. On phones the style of the root view sets the direction. */
  set(dir: 'ltr' | 'rtl', language: string): void
}
