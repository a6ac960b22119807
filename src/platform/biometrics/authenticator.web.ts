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
 * The fingerprint reader or camera of the machine that the browser runs on. The first prompt leaves a
 * credential there by which the next ones know the holder; each checks who is in front of it. The
 * answer only opens what this browser stores, so no server has to look at it.
 */
export const authenticator: Pick<Biometrics, 'kind' | 'prompt'> = {
  async kind() {
    // Pages that came over plain http or from a bare number may not ask.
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
      // Browsers don't tell a cancelled prompt from a credential that the holder has deleted since:
      // the next prompt makes a new one.
      await plainStore.delete('authenticator')
      return 'cancel'
    }
  },
}
