export type AppState = 'active' | 'inactive' | 'background'

export type Unsubscribe = () => void

export type App = {
  /** Starts the client's logic again from its first screen; stores keep their contents. */
  restart(): void
  /** Leaves the app, as the phone's home button does. */
  exit(): void
  onStateChange(listener: (state: AppState) => void): Unsubscribe
  /** The hardware back button. The handler that was added last is asked first; true means handled. */
  onBack(handler: () => boolean): Unsubscribe
}
