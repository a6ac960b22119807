import { refuse, type Call } from './define'
import type { Sandbox } from './sandbox'
import { findWallet, type Wallet } from './state'
import { both } from './texts'
import type { Token } from './tokens'

const notUsable = {
  blocked: both('Your wallet is blocked.', 'محفظتك محظورة.'),
  suspended: both('Your wallet is suspended.', 'محفظتك موقوفة.'),
  frozen: both('Your wallet is frozen.', 'محفظتك مجمّدة.'),
  underReview: both('Your wallet is under review.', 'محفظتك قيد المراجعة.'),
}

type Given = Pick<Call, 'params' | 'headers'> & Partial<Pick<Call, 'files'>>

/** Creates the argument of a service's handler from a request. */
export function makeCall(
  { state, sendSms, keepFile }: Sandbox,
  token: Token | null,
  given: Given,
): Call {
  const { params, headers } = given
  const languageOf = (id: unknown) => (id === '2' ? 'arabic' : 'english')
  const phoneLanguage = languageOf(headers['x-locale'])
  const asked = params.LanguageID ?? params.LangageID
  const language = asked ? languageOf(asked) : phoneLanguage
  return {
    files: [],
    ...given,
    state,
    language,
    phoneLanguage,
    authorised: false,
    sendSms: (number, text) => sendSms(number, text[phoneLanguage]),
    keepFile,
    get wallet(): Wallet {
      const wallet = token?.kind === 'private' && findWallet(state, token.subject)
      if (!wallet) return refuse(both('Please sign in first.', 'يرجى تسجيل الدخول أولاً.'))
      if (wallet.status !== 'active') refuse(notUsable[wallet.status])
      return wallet
    },
  }
}
