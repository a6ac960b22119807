import { requireOptionalNativeModule } from 'expo'
import { Platform } from 'react-native'
import type { Nfc } from './types'

type CardEmulation = {
  getCountofCards(): Promise<number>
  GetCardById(card: string): Promise<unknown>
  GetDefaultCard(card: string): Promise<string>
  setdefualtCard(card: string): Promise<unknown>
  DeleteCard(card: string): Promise<unknown>
}

/** Our own card emulation. A build without it has no card to pay with. */
const cards = requireOptionalNativeModule<CardEmulation>('BirdgeModule')

// Not imported above: it fails at once where the phone has no such part.
const reader = async () => (await import('react-native-nfc-manager')).default

export const nfc: Nfc = {
  isOffered: Platform.OS === 'android',
  isSupported: async () => (await reader()).isSupported(),
  isEnabled: async () => (await reader()).isEnabled(),
  openSettings: () => void reader().then((manager) => manager.goToNfcSetting()),
  countCards: async () => (await cards?.getCountofCards()) ?? 0,
  isReady: async (card) => !!(await cards?.GetCardById(card)),
  isDefault: async (card) => (await cards?.GetDefaultCard(card)) === card,
  clearDefault: async () => void (await cards?.setdefualtCard('')),
  remove: async (card) => void (await cards?.DeleteCard(card)),
}
