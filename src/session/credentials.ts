import {
  getSecureLastOTP,
  getSecurePassword,
  getSecurePinCode,
  getSecureWalletID,
  setSecureLastOTP,
  setSecurePassword,
  setSecurePinCode,
  setSecureWalletID,
  setWrongPins,
  unconfirmedCredentials,
} from '../services/core/deviceStorage'
import type { Credentials } from '../services/core/tokens'
import { holderNow } from '../store/store'

export const storedCredentials = async (): Promise<Credentials> => ({
  password: await getSecurePassword(),
  pinCode: await getSecurePinCode(),
  lastOTP: await getSecureLastOTP(),
  walletID: await getSecureWalletID(),
})

const setters = {
  password: setSecurePassword,
  pinCode: setSecurePinCode,
  lastOTP: setSecureLastOTP,
  walletID: setSecureWalletID,
}

export const noCredentials: Credentials = {
  password: null,
  pinCode: null,
  lastOTP: null,
  walletID: null,
}

/** Null clears one. */
export async function storeCredentials(credentials: Partial<Credentials>) {
  for (const name in credentials) {
    const key = name as keyof Credentials
    await setters[key](credentials[key] ?? '')
    // The server has accepted this one, or the holder is gone.
    if (key in unconfirmedCredentials)
      await unconfirmedCredentials[key as keyof typeof unconfirmedCredentials].set('')
  }
  if ('pinCode' in credentials) await setWrongPins([])
}

/**
 * Stores what the server has accepted from the holder who is signed in. Those of a holder who is still
 * on the way in are stored by `logIn`.
 */
export async function storeForHolder({ walletID, ...accepted }: Partial<Credentials>) {
  if (walletID && walletID === holderNow().walletId) await storeCredentials(accepted)
}
