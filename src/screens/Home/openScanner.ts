import type { Navigation } from '../../navigation/routes'

/** Opens the QR scanner, and then the payment for the scanned merchant. */
export const openScanner = (navigation: Pick<Navigation, 'navigate'>) =>
  navigation.navigate('QRReader', {
    onScan: (QRData: { data: string; type: string }) => navigation.navigate('Merchant', { QRData }),
  })
