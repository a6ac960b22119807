import { sendCode, spendCode } from '../codes'
import { defineArea, refuse, service } from '../define'
import { both } from '../texts'

declare module '../state' {
  interface Wallet {
    /** The name by which others reach the wallet, beside its number. */
    textAlias: string
  }
}

export default defineArea({
  seed: () => ({
    wallets: {
      '0790000001': { textAlias: 'LEILAH' },
      '0790000003': { textAlias: 'RANIAK' },
      '0790000040': { textAlias: 'RAINBOWCO' },
    },
  }),

  private: {
    VQ_GetWalletAliases: service('TL', '', ({ wallet }) => {
      if (!wallet.cliq.isRegistered) return []
      const number = { AliasType: 'Mobile number', Alias: wallet.number, IsDefault: 'Yes' }
      const text = { AliasType: 'Alias', Alias: wallet.textAlias, IsDefault: 'No' }
      return wallet.textAlias ? [number, text] : [number]
    }),

    VQ_CliqServiceUnRegisterSendOTP: service('TL', 'AddCliqService=0 IsCliqTCAgreed=0', (call) =>
      sendCode(call, 'cliq', call.wallet.number, 4),
    ),

    VQ_AgreeCliQService_Mobile: service(
      'T',
      'AddCliqService=0|1 IsCliqTCAgreed=0|1 OTP LanguageID',
      ({ state, wallet, params }) => {
        const isRegistered = params.AddCliqService === '1'
        // Leaving the service is confirmed with a code.
        if (!isRegistered && !spendCode(state, 'cliq', wallet.number, params.OTP))
          refuse(both('The verification code is wrong.', 'رمز التحقق غير صحيح.'))
        const isAgreed = params.IsCliqTCAgreed === '1'
        wallet.cliq = { isRegistered, isAgreed, isLinked: isRegistered, isDue: false }
      },
    ),
  },
})
