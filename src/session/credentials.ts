import {
  getSecureLastOTP,
  getSecurePassword,
  getSecurePinCode,
  getSecureWalletID,
  lateCredentials,
  pinTries,
  refusedCredentials,
  setSecureLastOTP,
  setSecurePassword,
  setSecurePinCode,
  setSecureWalletID,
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

export const credentialSetters = {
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

/** Stores these credentials. Null deletes a stored one. */
export async function storeCredentials(credentials: Partial<Credentials>) {
  for (const name in credentials) {
    const key = name as keyof Credentials
    await credentialSetters[key](credentials[key] ?? '')
    if (key !== 'pinCode' && key !== 'password') continue
    // Either the server has accepted this credential or the holder has signed out: an unconfirmed
    // one and the wrong ones are obsolete.
    await unconfirmedCredentials[key].set('')
    await lateCredentials[key].set('')
    await refusedCredentials[key].set([])
    if (key === 'pinCode') await pinTries.set(0)
  }
}

/**
 * Stores credentials that the server has accepted, if they belong to the signed-in holder. During a
 * sign-in `logIn` stores them.
 */
export async function storeForHolder({ walletID, ...accepted }: Partial<Credentials>) {
  if (walletID && walletID === holderNow().walletId) await storeCredentials(accepted)
}
