export type QrCode = { type: string; data: string }

export type QrCameraProps = {
  /** Called repeatedly while the camera sees a code. */
  onCode: (code: QrCode) => void
  /** Called when there is no camera, or another program uses it. */
  onFail: () => void
}

/** Resolves to the code in a picture, or to null. Rejects if the file is no picture. */
export type ReadQrPicture = (uri: string) => Promise<QrCode | null>
