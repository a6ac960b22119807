import { CameraView, scanFromURLAsync, type BarcodeScanningResult } from 'expo-camera'
import { StyleSheet } from 'react-native'
import type { QrCameraProps, ReadQrPicture } from './types'

const codeOf = ({ type, data }: BarcodeScanningResult) => ({ type, data })

/** Fills its parent with the camera's picture. */
export const QrCamera = ({ onCode, onFail }: QrCameraProps) => (
  <CameraView
    barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
    onBarcodeScanned={(result) => onCode(codeOf(result))}
    onMountError={onFail}
    style={StyleSheet.absoluteFill}
  />
)

export const readQrPicture: ReadQrPicture = async (uri) => {
  const [result] = await scanFromURLAsync(uri, ['qr'])
  return result ? codeOf(result) : null
}
