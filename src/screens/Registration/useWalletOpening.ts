import { t } from '../../i18n'
import { navigate } from '../../navigation/navigationRef'
import { EncryptData } from '../../services/core/encryption'
import { isValidNumber, RegisterKYC } from '../../services/preLoginServices'
import { RegisterWalletNew } from '../../services/registration'
import { noAnswer } from '../../shared/messages'
import type { Wait, Work } from '../../shared/steps'
import { useDraft } from '../../shared/useDraft'
import { useStep } from '../../shared/useStep'
import type { RegistrationFlowForm } from '../../store/registration'
import { registration } from './pages'
import { GetRegistrationObject } from './registrationObject'

type Tools = Parameters<Work>[0]

/**
 * Sends the registration in and has its wallet opened. A lost answer is no failure: the server is asked
 * whether the number has a wallet by now.
 */
export function useWalletOpening(next: () => void) {
  const { run } = useStep()
  const { now, change } = useDraft(registration.draft)

  const hasWallet = async (wait: Wait) =>
    (await wait(isValidNumber({ MSISDN: now().wallet_number }))).outcome === 'done'

  /** Has the wallet opened of a registration that the server has. */
  async function open(registrationID: string, { wait, tell }: Tools) {
    const opened = await wait(
      RegisterWalletNew({
        registrationID,
        password: EncryptData(now().password),
        IsCliqTCAgreed: '2',
        AddCliqService: '2',
        alias: '',
      }),
    )
    // What was done before, and only its answer lost, is refused the second time.
    if (opened.outcome === 'done' || (await hasWallet(wait))) return next
    if (opened.outcome === 'refused') {
      change({ registrationID: '' })
      return tell({
        icon: 'error',
        title: t('General.PleaseTryAgain'),
        text: opened.message,
        onPress: () => navigate('OnBoarding'),
      })
    }
    tell({
      ...noAnswer(),
      button: t('Capture.SendAgain'),
      onPress: () => void run((tools) => open(registrationID, tools)),
      other: { title: t('General.Cancel') },
    })
  }

  return (answers: RegistrationFlowForm) =>
    run(async (tools) => {
      const { wait, tell } = tools
      // The last answer was lost: the wallet may be there.
      if (now().registrationID && (await hasWallet(wait))) return next
      const created = await wait(RegisterKYC(GetRegistrationObject(answers)))
      if (created.outcome === 'unknown') return tell(noAnswer())
      if (created.outcome === 'refused')
        return tell({ icon: 'error', title: t('General.PleaseTryAgain'), text: created.message })
      const { referenceId } = created.data
      change({ registrationID: referenceId })
      return open(referenceId, tools)
    })
}
