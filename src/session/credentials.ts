import {
  getSecureLastOTP,
  getSecurePassword,
  getSecurePinCode,
  getSecureWalletID,
  pinTries,
  setSecureLastOTP,
  setSecurePassword,
  setSecurePinCode,
  setSecureWalletID,
} from '../services/core/deviceStorage'
import type { Credentials } from '../services/core/tokens'
import { holderNow } from '../store/store'

/** The credentials that the server has accepted last. */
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

export const isComplete = (
  given: Partial<Credentials> = {},
): given is Record<keyof Credentials, string> =>
  Object.keys(noCredentials).every((name) => given[name as keyof Credentials])

/** Stores these credentials. Null deletes a stored one. */
export async function storeCredentials(credentials: Partial<Credentials>) {
  for (const name in credentials) {
    const key = name as keyof Credentials
    await setters[key](credentials[key] ?? '')
  }
  if (credentials.pinCode) await pinTries.set(0)
}

/**
 * Stores credentials that the server has accepted, if they belong to the signed-in holder. During a
 * sign-in `logIn` stores them.
 */
export async function storeForHolder({ walletID, ...accepted }: Partial<Credentials>) {
  if (walletID && walletID === holderNow().walletId) await storeCredentials(accepted)
}
