export type AppState = 'active' | 'inactive' | 'background'

export type Unsubscribe = () => void

export type App = {
  /** Starts the client's logic again from its first screen; stores keep their contents. */
  restart(): void
  /** Whether the server has another client by now than the one that runs. Phones keep theirs whole. */
  isOutdated(): Promise<boolean>
  /** Leaves the app, as the phone's home button does. A page in a browser stays. */
  exit(): void
  /** Whether somebody has it in front of them. */
  isActive(): boolean
  onStateChange(listener: (state: AppState) => void): Unsubscribe
  /**
   * The hardware back button, in a browser its Back button. The handler that was added last is asked
   * first; true means handled. In a browser nothing else goes back by itself.
   */
  onBack(handler: () => boolean): Unsubscribe
  /**
   * For how many milliseconds the holder has seen the splash that stands before the client can draw
   * its own. A phone doesn't say.
   */
  splashTime(): number
}
