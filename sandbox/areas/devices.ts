import { proveCode } from '../codes'
import { defineArea, envelope, refuse, type Call } from '../define'
import { findWallet, type State } from '../state'
import type { Device } from './wallets'

const devicesOf = (state: State, number: string) =>
  findWallet(state, number)?.devices ?? refuse('There is no wallet for this number')

/** The phones of a wallet. Every answer is an envelope within the envelope. */
export default defineArea({
  rest: {
    'GET UserDevicesLogin/Get': ({ state, query }) => {
      const devices = devicesOf(state, query.WalletID ?? '')
      return envelope(devices.filter((row) => query.GetAll === 'true' || !row.isDeleted))
    },

    'POST UserDevicesLogin/Create': ({ state, params }: Call<Device & { walletID: string }>) => {
      const devices = devicesOf(state, params.walletID)
      devices.push({ ...params, requestId: crypto.randomUUID(), isDeleted: 0 })
      return envelope(null)
    },

    'POST UserDevicesLogin/Update': ({ wallet, params }: Call<Device>) => {
      const device = wallet.devices.find((row) => row.requestId === params.requestId)
      if (!device) return envelope(null, 'There is no such device', false)
      device.deviceLastLoginDate = new Date().toISOString()
      return envelope(null)
    },

    'POST UserDevicesLogin/Delete': ({ state, wallet, params }) => {
      const { requestId, verificationCode } = params
      const device = wallet.devices.find((row) => row.requestId === requestId)
      if (!device) return envelope(null, 'There is no such device', false)
      // Signing in on a fourth phone removes the oldest without a code; the profile asks for one.
      if (verificationCode && !proveCode(state, wallet.number, verificationCode))
        return envelope(null, 'Error In Verification Code', false)
      device.isDeleted = 1
      return envelope(null)
    },
  },
})
