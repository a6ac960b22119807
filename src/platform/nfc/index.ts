import { requireOptionalNativeModule, type NativeModule } from 'expo'
import { DeviceEventEmitter, Platform } from 'react-native'
import { withTimeout } from '../../utils/withTimeout'
import type { Nfc } from './types'

declare class CardEmulation extends NativeModule<{ DataFromAndroid(isStored: unknown): void }> {
  AddToCard(nameOnCard: string, card: string, expiryDate: string): Promise<unknown>
  getCountofCards(): Promise<number>
  GetCards(): Promise<string[]>
  GetCardById(card: string): Promise<unknown>
  GetDefaultCard(card: string): Promise<string>
  GetDefaultCardString(): Promise<string | null>
  setdefualtCard(card: string): Promise<unknown>
  DeleteCard(card: string): Promise<unknown>
  startpayment(card: string): Promise<unknown>
  CancelPayment(): Promise<unknown>
  setValue(place: string): Promise<unknown>
  IsActivityOpen(): Promise<unknown>
}

/** Our own native module for card emulation. Not every build contains it. */
const cards = requireOptionalNativeModule<CardEmulation>('BirdgeModule')

// Loaded on demand: the package throws on import in a build without its native module.
const reader = async () => (await import('react-native-nfc-manager')).default

/** Timeout for storing a card, in milliseconds. */
const STORE_TIME = 30_000

export const nfc: Nfc = {
  isOffered: Platform.OS === 'android' && !!cards,
  isSupported: async () => (await reader()).isSupported(),
  isEnabled: async () => (await reader()).isEnabled(),
  openSettings: () => void reader().then((manager) => manager.goToNfcSetting()),
  countCards: async () => (await cards?.getCountofCards()) ?? 0,
  isReady: async (card) => !!(await cards?.GetCardById(card)),
  isDefault: async (card) => (await cards?.GetDefaultCard(card)) === card,
  clearDefault: async () => void (await cards?.setdefualtCard('')),
  setDefault: async (card) => !!(await cards?.setdefualtCard(card)),
  async list() {
    const [ready, chosen] = await Promise.all([cards?.GetCards(), cards?.GetDefaultCardString()])
    return { ready: ready ?? [], default: chosen ?? '' }
  },
  async add({ NameOnCard, CardNumber, ExpiryDate }) {
    if (!cards) return false
    // Listens before the call, since the event may arrive before the call returns.
    const outcome = new Promise((resolve) => {
      const listener = cards.addListener('DataFromAndroid', (isStored) => {
        listener.remove()
        resolve(isStored)
      })
    })
    const call = cards.AddToCard(NameOnCard, CardNumber, ExpiryDate)
    const [isStored] = await withTimeout(STORE_TIME, Promise.all([outcome, call]))
    return !!isStored
  },
  remove: async (card) => !!(await cards?.DeleteCard(card)),
  pay(card, onPaid) {
    void cards?.setValue('TapToPayMaskGroup')
    const outcome = DeviceEventEmitter.addListener('DataFromMainActivity', (isPaid) => {
      if (!isPaid) return
      void cards?.IsActivityOpen()
      onPaid()
    })
    void cards?.startpayment(card)
    return {
      async cancel() {
        await cards?.CancelPayment()
        void cards?.setValue('')
      },
      stopListening: () => outcome.remove(),
    }
  },
}
