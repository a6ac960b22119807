import { t } from '../../i18n'
import { InsertDevice } from '../../services/deviceRegistry'
import { ConfirmSetPIN } from '../../services/preLoginServices'
import { plainError, wrongOTP } from '../../shared/messages'
import type { Work } from '../../shared/steps'
import { useStep } from '../../shared/useStep'
import { finishCredentials } from './finishCredentials'

/** The server's code for a wrong code by SMS. */
const WRONG_CODE = -1

type Tools = Parameters<Work>[0]

type Options = {
  walletID: string
  lastOTP: string
  password: string
  /** Came by SMS for the PIN. */
  OTP: string
  /** Leads to where another one is sent. */
  askForCode: () => void
  onRefused?: () => void
}

/** Sets the first PIN of a wallet that was just opened, and signs its holder in. */
export function useFirstPin({ OTP, askForCode, onRefused, ...known }: Options) {
  const { isBusy, run } = useStep()
  const { walletID } = known

  async function enter({ wait, tell, signal }: Tools, pinCode: string) {
    const retry = () => void run((tools) => enter(tools, pinCode))
    const credentials = { ...known, pinCode }
    const login = await wait(finishCredentials(tell, credentials, { signal, retry }))
    if (!login) return
    void InsertDevice({ walletID, fullName: login.coreLogin?.fullName, silent: true })
    tell({
      icon: 'success',
      title: t('NewRegistration.Welcome'),
      text: t('NewRegistration.WalletReady'),
    })
  }

  const setPin = (pinCode: string) =>
    run(async (tools) => {
      const { ask, tell } = tools
      await ask(ConfirmSetPIN({ MSISDN: walletID, NewPIN: pinCode, OTP }), {
        onRefused: ({ code, message }) => {
          onRefused?.()
          // The server names it in English only.
          if (code === WRONG_CODE) tell({ ...plainError(wrongOTP()), onPress: askForCode })
          else tell(plainError(message))
        },
        // A code serves once, also when its answer was lost.
        onRead: askForCode,
      })
      await enter(tools, pinCode)
    })
  return { isBusy, setPin }
}
