import { openPinEnvelope } from '../cipher'
import { defineArea, emptyReply, refuse, reply, service } from '../define'
import { lookup } from '../lookup'
import { both } from '../texts'

declare module '../state' {
  interface Wallet {
    /** The reason given for closing the wallet. Empty if the holder has not asked for it. */
    closing: string
  }
}

const reasons = lookup(`
  1 | I don't use it any more          | لم أعد أستخدمها
  2 | I have another wallet            | لديّ محفظة أخرى
  3 | The charges are too high         | الرسوم مرتفعة
  4 | I am leaving the country         | سأغادر البلاد
  5 | Something else                   | غير ذلك
`)

const pending = both('Your request is under processing', 'الطلب قيد التنفيذ')

/** Requests to close a wallet. The operator's staff closes it later. */
export default defineArea({
  private: {
    VQ_CC_GetAppTerminationReasons: service('T', 'LanguageID', () => reasons, { success: 'data' }),

    VQ_APPTerminateWalletReq: service(
      'TL',
      'WalletID Reason Req_To_Delete=true|false PIN',
      ({ wallet, params }) => {
        if (params.Req_To_Delete === 'false')
          return wallet.closing ? reply({ Response: 0, Data: pending }) : emptyReply
        if (openPinEnvelope(params.PIN) !== wallet.pin)
          refuse(both('The PIN code is wrong.', 'الرقم السري غير صحيح.'))
        if (wallet.closing) refuse(pending)
        if (!reasons.some(({ Value }) => Value === params.Reason))
          refuse(both('Choose a reason.', 'اختر سبباً.'))
        wallet.closing = params.Reason
      },
      { success: 'one' },
    ),
  },
})
