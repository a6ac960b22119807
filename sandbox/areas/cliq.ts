import { sendCode, spendCode } from '../codes'
import { defineArea, openService, refuse, reply, service, type Call } from '../define'
import { walletNumber, type Wallet } from '../state'
import { both } from '../texts'

declare module '../state' {
  interface Wallet {
    /** The name by which others can send money to the wallet. */
    textAlias: string
    /** Whether the name is the default alias instead of the number. */
    isTextAliasDefault: boolean
    /** Whether the wallet's number is an alias too. */
    hasNumberAlias: boolean
  }
}

const noAlias = both('The wallet has no such alias.', 'لا يوجد اسم مستعار كهذا للمحفظة.')
const wrongCode = both('The verification code is wrong.', 'رمز التحقق غير صحيح.')

/** Checks the code by which the holder confirms a change. */
const confirmed = ({ state, wallet }: Call, purpose: 'alias' | 'cliq', code: string) =>
  spendCode(state, purpose, wallet.number, code) || refuse(wrongCode)

/** A handler that sends the code for confirming a change. The answer is the SMS, whatever the reply says. */
const sendsCode = (purpose: 'alias' | 'cliq') => (call: Call) => {
  sendCode(call, purpose, call.wallet.number, 4)
  return reply({ Response: 0 })
}

const numberAlias = ({ number }: Pick<Wallet, 'number'>) => `00962${number.slice(1)}`
const aliasesOf = (wallet: Wallet) => [
  ...(wallet.hasNumberAlias ? [numberAlias(wallet)] : []),
  ...(wallet.textAlias ? [wallet.textAlias] : []),
]

const taken = ({ state }: Call, alias: string) =>
  Object.values(state.wallets).some((wallet) => aliasesOf(wallet).includes(alias.toUpperCase()))

/** Refuses an alias that the number's owner can't have. An applicant has no wallet yet. */
function checkAlias(call: Call, alias: string, number: string) {
  if (alias !== numberAlias({ number }) && !/^[A-Z0-9]{3,10}$/i.test(alias))
    refuse(
      both('An alias has 3 to 10 letters and digits.', 'الاسم المستعار من 3 إلى 10 أحرف وأرقام.'),
    )
  if (taken(call, alias))
    refuse(both('Somebody else has this alias.', 'هذا الاسم المستعار مستخدم.'))
}

const isUsed = (call: Call) => {
  checkAlias(call, call.params.Alias!, walletNumber(call.params.MSISDN))
  // For a free alias the service returns `Response` 0.
  refuse(both('This alias is free.', 'هذا الاسم المستعار متاح.'), 0)
}

const join = (wallet: Wallet) => {
  wallet.cliq = { isRegistered: true, isAgreed: true, isLinked: true, isDue: false }
  return reply({ Msg: both('Your wallet takes part in CliQ now.', 'انضمت محفظتك إلى كليك.') })
}
const leave = (wallet: Wallet) => {
  wallet.cliq = { isRegistered: false, isAgreed: false, isLinked: false, isDue: false }
  wallet.textAlias = ''
  return reply({ Msg: both('Your wallet has left CliQ.', 'غادرت محفظتك كليك.') })
}

export default defineArea({
  seed: () => ({
    wallets: {
      '0790000001': { textAlias: 'LEILAH' },
      '0790000003': { textAlias: 'RANIAK' },
      '0790000040': { textAlias: 'RAINBOWCO' },
    },
  }),

  public: { VQ_IsAliasUsed: openService('LanguageID MSISDN Alias', isUsed, { success: 'one' }) },

  private: {
    VQ_GetWalletAliases: service(
      'TL',
      '',
      ({ wallet }) => {
        const aliases = wallet.cliq.isRegistered ? aliasesOf(wallet) : []
        const defaultAlias = wallet.isTextAliasDefault ? aliases.at(-1) : aliases[0]
        return aliases.map((Alias) => ({
          AliasType: Alias === wallet.textAlias ? 'Alias' : 'Mobile number',
          Alias,
          IsDefault: Alias === defaultAlias ? 'Yes' : undefined,
        }))
      },
      { success: 'list' },
    ),

    VQ_CliqServiceRegisterSendOTP: service(
      'TL',
      'AddCliqService=1 IsCliqTCAgreed=1',
      sendsCode('cliq'),
    ),
    VQ_CliqServiceRegister: service(
      'T',
      'OTP IsCliqTCAgreed=1 AddCliqService=1 LanguageID',
      (call) => {
        confirmed(call, 'cliq', call.params.OTP)
        return join(call.wallet)
      },
      { success: 'one' },
    ),
    VQ_CliqServiceUnRegisterSendOTP: service(
      'TL',
      'AddCliqService=0 IsCliqTCAgreed=0',
      sendsCode('cliq'),
    ),
    VQ_CliqServiceUnRegister: service(
      'T',
      'OTP IsCliqTCAgreed=0 AddCliqService=0 LanguageID',
      (call) => {
        confirmed(call, 'cliq', call.params.OTP)
        return leave(call.wallet)
      },
      { success: 'one' },
    ),
    VQ_AgreeCliQService_Mobile: service(
      'T',
      'AddCliqService=0|1 IsCliqTCAgreed=0|1 OTP LanguageID',
      (call) => {
        if (call.params.AddCliqService === '1') return join(call.wallet)
        // Leaving the service is confirmed with a code.
        confirmed(call, 'cliq', call.params.OTP)
        return leave(call.wallet)
      },
      { success: 'one' },
    ),

    VQ_AliasAdd_SendOTP: service('TL', '', sendsCode('alias')),
    VQ_AliasChange_SendOTP: service('TL', '', sendsCode('alias')),
    VQ_AliasChangeDefault_SendOTP: service('TL', '', sendsCode('alias')),
    VQ_AliasTerminate_SendOTP: service('TL', '', sendsCode('alias')),
    VQ_SetCliqDefaultAccount_SendOTP: service('TL', '', sendsCode('alias')),

    VQ_IsAliasUsed: service('', 'Alias MSISDN LanguageID', isUsed, { success: 'one' }),
    VQ_AliasAdd: service(
      'T',
      'Alias OTP LanguageID',
      (call) => {
        confirmed(call, 'alias', call.params.OTP)
        const { wallet, params } = call
        checkAlias(call, params.Alias, wallet.number)
        if (params.Alias === numberAlias(wallet)) wallet.hasNumberAlias = true
        else if (wallet.textAlias) refuse(both('The wallet has an alias.', 'للمحفظة اسم مستعار.'))
        else wallet.textAlias = params.Alias
        return reply({ Msg: both('Your alias is ready.', 'اسمك المستعار جاهز.') })
      },
      { success: 'one' },
    ),
    VQ_AliasChange: service(
      'TL',
      'Alias_New Alias_Old OTP',
      (call) => {
        confirmed(call, 'alias', call.params.OTP)
        if (call.params.Alias_Old !== call.wallet.textAlias) refuse(noAlias)
        checkAlias(call, call.params.Alias_New, call.wallet.number)
        call.wallet.textAlias = call.params.Alias_New
        return reply({ Msg: both('Your alias has changed.', 'تغير اسمك المستعار.') })
      },
      { success: 'one' },
    ),
    VQ_SetAliasAsDefaultNotification: service(
      'TL',
      'Alias OTP',
      (call) => {
        confirmed(call, 'alias', call.params.OTP)
        const { wallet, params } = call
        if (!aliasesOf(wallet).includes(params.Alias)) refuse(noAlias)
        wallet.isTextAliasDefault = params.Alias === wallet.textAlias
      },
      { success: 'one' },
    ),
    VQ_AliasTerminate: service(
      'TL',
      'Alias OTP',
      (call) => {
        confirmed(call, 'alias', call.params.OTP)
        const { wallet, params } = call
        if (!aliasesOf(wallet).includes(params.Alias)) refuse(noAlias)
        if (params.Alias === wallet.textAlias) wallet.textAlias = ''
        else wallet.hasNumberAlias = false
      },
      { success: 'one' },
    ),
    VQ_SetCliqDefaultAccount: service(
      'TLN',
      'OTP',
      (call) => {
        confirmed(call, 'alias', call.params.OTP)
        call.wallet.cliq.isLinked = true
      },
      { success: 'one' },
    ),
  },
})
