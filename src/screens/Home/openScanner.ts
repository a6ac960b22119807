import type { Navigation } from '../../navigation/routes'

/** Reads a merchant's code and goes on to the payment. */
export const openScanner = (navigation: Pick<Navigation, 'navigate'>) =>
  navigation.navigate('QRReader', {
    onScan: (QRData: { data: string; type: string }) => navigation.navigate('Merchant', { QRData }),
  })
