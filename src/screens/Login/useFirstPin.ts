import { t } from '../../i18n'
import { InsertDevice } from '../../services/deviceRegistry'
import { ConfirmSetPIN, isWrongCode } from '../../services/preLoginServices'
import { plainError, wrongOTP } from '../../shared/messages'
import type { Work } from '../../shared/steps'
import { useStep } from '../../shared/useStep'
import { finishCredentials } from './finishCredentials'

type Tools = Parameters<Work>[0]

type Options = {
  walletID: string
  lastOTP: string
  password: string
  /** SMS code that authorises the PIN. */
  OTP: string
  /** Opens the screen that requests a new code. */
  askForCode: () => void
  onRefused?: () => void
}

/** Sets the first PIN of a new wallet, then signs in. */
export function useFirstPin({ OTP, askForCode, onRefused, ...known }: Options) {
  const { isBusy, run } = useStep()
  const { walletID } = known

  async function enter({ wait, tell, signal }: Tools, pinCode: string) {
    const retry = () => void run((tools) => enter(tools, pinCode))
    const credentials = { ...known, pinCode }
    const login = await wait(finishCredentials(tell, credentials, { signal, retry }))
    if (!login) return
    void InsertDevice({ walletID, fullName: login.coreLogin.fullName, silent: true })
    tell({
      icon: 'success',
      title: t('NewRegistration.Completed'),
      text: t('NewRegistration.WalletReady'),
    })
  }

  const setPin = (pinCode: string) =>
    run(async (tools) => {
      const { ask, tell } = tools
      await ask(ConfirmSetPIN({ MSISDN: walletID, NewPIN: pinCode, OTP }), {
        onRefused: (refusal) => {
          onRefused?.()
          // The server's message is in English only.
          if (isWrongCode(refusal)) tell({ ...plainError(wrongOTP()), onPress: askForCode })
          else tell(plainError(refusal.message))
        },
        // A code is used up by the first request, even if its response is lost.
        onRead: askForCode,
        advice: t('Login.FirstPinUnknown'),
      })
      await enter(tools, pinCode)
    })
  return { isBusy, setPin }
}
