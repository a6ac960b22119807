import { device } from '../device'
import { plainStore } from '../plainStore'
import type { Biometrics } from './types'

const options = { challenge: new Uint8Array(32), userVerification: 'required' } as const

const createCredential = async () =>
  navigator.credentials.create({
    publicKey: {
      ...options,
      rp: { name: 'Rudaza' },
      user: {
        id: new TextEncoder().encode(await device.id()),
        name: 'Rudaza',
        displayName: 'Rudaza',
      },
      pubKeyCredParams: [-7, -257].map((alg) => ({ type: 'public-key', alg })),
      authenticatorSelection: { authenticatorAttachment: 'platform', userVerification: 'required' },
    },
  })

const checkCredential = (id: string) =>
  navigator.credentials.get({
    publicKey: {
      ...options,
      allowCredentials: [
        {
          type: 'public-key',
          id: Uint8Array.from(atob(id), (char) => char.charCodeAt(0)),
          transports: ['internal'],
        },
      ],
    },
  })

/**
 * The device's fingerprint or face sensor, used through WebAuthn. The first prompt creates a credential on
 * the device, the next ones ask for it; both verify the holder. The result only unlocks data that this
 * browser stores, so no server verifies it, and the challenge may be constant.
 */
export const authenticator: Pick<Biometrics, 'kind' | 'prompt'> = {
  async kind() {
    // WebAuthn is not available on pages served over plain http or from an IP address.
    if (typeof PublicKeyCredential === 'undefined' || /^[\d.]+$|:/.test(location.hostname))
      return 'none'
    if (!(await PublicKeyCredential.isUserVerifyingPlatformAuthenticatorAvailable())) return 'none'
    return /iPhone|iPad/.test(navigator.userAgent) ? 'face' : 'fingerprint'
  },
  async prompt() {
    const known = await plainStore.get('authenticator')
    try {
      const credential = await (known ? checkCredential(known) : createCredential())
      if (!known) {
        const id = new Uint8Array((credential as PublicKeyCredential).rawId)
        await plainStore.set('authenticator', btoa(String.fromCharCode(...id)))
      }
      return 'success'
    } catch {
      // Browsers give the same error for a cancelled prompt and for a credential that was deleted on the
      // device. Forget the credential, so that the next prompt creates a new one.
      await plainStore.delete('authenticator')
      return 'cancel'
    }
  },
}
