import type { View } from './views'

const START_TIME = 100

/**
 * The phone's camera. It starts again for a new view, for another picture size, and when the client comes back to
 * the front. An iPhone ends the app if a picture is taken in the meantime.
 */
export class Camera {
  isRunning = false
  private view?: View
  private readyView?: number
  private start?: NodeJS.Timeout

  /** `onReady` is called when a new view's camera runs. */
  constructor(private readonly onReady: (view: View) => void) {}

  /** Takes the current camera view, if there is one. */
  draw(view?: View) {
    const isSame =
      view?.tag === this.view?.tag && view?.props.pictureSize === this.view?.props.pictureSize
    this.view = view
    if (isSame) return
    this.stop()
    this.run()
  }

  stop() {
    this.isRunning = false
    clearTimeout(this.start)
  }

  run() {
    this.start = setTimeout(() => {
      this.isRunning = true
      if (!this.view || this.view.tag === this.readyView) return
      this.readyView = this.view.tag
      this.onReady(this.view)
    }, START_TIME)
  }
}
