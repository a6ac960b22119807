import { isNumberProven } from '../codes'
import { bareEndpoint, defineArea, endpoint, envelope, refuse } from '../define'
import { findWallet, type State } from '../state'

const devicesOf = (state: State, number: string) =>
  findWallet(state, number)?.devices ?? refuse('There is no wallet for this number')

/** The phones of a wallet. Some of these endpoints return a second envelope inside the first. */
export default defineArea({
  rest: {
    'GET UserDevicesLogin/Get': endpoint('WalletID* GetAll=true|false', ({ state, params }) => {
      const devices = devicesOf(state, params.WalletID)
      const data = devices.filter((row) => params.GetAll === 'true' || !row.isDeleted)
      // Only the rows count: `succeeded` is false for a wallet without phones, and missing otherwise.
      return data.length ? { data } : envelope([], 'No data found', false)
    }),

    'POST UserDevicesLogin/Create': endpoint(
      'appVersion deviceActivationDate deviceID deviceLastLoginDate deviceName oS oSVersion userName* walletID*',
      ({ state, params }) => {
        const devices = devicesOf(state, params.walletID)
        devices.push({ ...params, requestId: crypto.randomUUID(), isDeleted: 0 })
      },
    ),

    'POST UserDevicesLogin/Update': endpoint('requestId ...', ({ wallet, params }) => {
      const device = wallet.devices.find((row) => row.requestId === params.requestId)
      if (!device) return refuse('There is no such device')
      device.deviceLastLoginDate = new Date().toISOString()
    }),

    'POST UserDevicesLogin/Delete': bareEndpoint(
      'requestId* verificationCode*',
      ({ state, wallet, params }) => {
        const { requestId, verificationCode } = params
        const device = wallet.devices.find((row) => row.requestId === requestId)
        if (!device) return envelope(null, 'There is no such device', false)
        // No code is sent when a sign-in on a fourth phone removes the oldest one. The profile page sends one.
        if (verificationCode && !isNumberProven(state, wallet.number, verificationCode))
          return envelope(null, 'Error In Verification Code', false)
        device.isDeleted = 1
        return envelope(null)
      },
    ),
  },
})
