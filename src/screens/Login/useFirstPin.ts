import { useContext } from 'react'
import { t } from '../../i18n'
import { InsertDevice } from '../../services/deviceRegistry'
import { ConfirmSetPIN } from '../../services/preLoginServices'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { useStep } from '../../shared/useStep'
import { finishCredentials } from './finishCredentials'

/** The server's code for a wrong code by SMS. */
const WRONG_CODE = -1

type Options = {
  walletID: string
  lastOTP: string
  password: string
  /** Came by SMS for the PIN. */
  OTP: string
  /** Leads to where another one is sent. */
  askForCode: () => void
}

/** Sets the first PIN of a wallet that was just opened, and signs its holder in. */
export function useFirstPin({ walletID, lastOTP, password, OTP, askForCode }: Options) {
  const { isBusy, run } = useStep()
  const { say } = useContext(MessageContext)
  const signIn = (pinCode: string) =>
    run(async ({ wait, signal }) => {
      const credentials = { walletID, lastOTP, pinCode, password }
      const login = await wait(finishCredentials(say, credentials, signal))
      if (login) void InsertDevice({ walletID, fullName: login.coreLogin?.fullName, silent: true })
    })
  const setPin = (pinCode: string) =>
    run(async ({ ask, tell }) => {
      await ask(ConfirmSetPIN({ MSISDN: walletID, NewPIN: pinCode, OTP }), {
        onRefused: ({ code, message }) =>
          tell({
            icon: 'error',
            title: t('General.Errors.error'),
            text: message,
            onPress: code === WRONG_CODE ? askForCode : undefined,
          }),
        // A code serves once, also when its answer was lost.
        onRead: askForCode,
      })
      return () => void signIn(pinCode)
    })
  return { isBusy, setPin }
}
