export type AppState = 'active' | 'inactive' | 'background'

export type Unsubscribe = () => void

export type App = {
  /** Restarts the client at its first screen. Stored data is kept. */
  restart(): void
  /**
   * Ends all requests that still run. A browser shares a running request for a file of the client, so that another try
   * would wait for it too.
   */
  stopLoading(): void
  /** Whether the server has a newer release than the page that runs. Always false on phones. */
  isOutdated(): Promise<boolean>
  /** Leaves the app, like the phone's home button. A browser goes back to the page before the client. */
  exit(): void
  /** Whether the app is in the foreground. Always true in browsers. */
  isActive(): boolean
  onStateChange(listener: (state: AppState) => void): Unsubscribe
  /**
   * Listens to the phone's or the browser's back button. The newest handler is called first; one that
   * returns true ends the press. If none does, a phone leaves the app, and a browser does nothing.
   */
  onBack(handler: () => boolean): Unsubscribe
  /**
   * For how many milliseconds the static splash of the page has been visible. It shows before the client
   * can draw its own splash screen. 0 on phones, which don't tell.
   */
  splashTime(): number
}
