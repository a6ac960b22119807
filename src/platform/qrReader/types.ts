export type QrCode = { type: string; data: string }

export type QrCameraProps = {
  /** Hears of a code for as long as the camera sees it. */
  onCode: (code: QrCode) => void
  /** The phone has no camera, or another program holds it. */
  onFail: () => void
}

/** The code in a picture, or null when there is none. Rejects for what is no picture. */
export type ReadQrPicture = (uri: string) => Promise<QrCode | null>
