import { t } from '../../i18n'
import { navigate } from '../../navigation/navigationRef'
import { EncryptData } from '../../services/core/encryption'
import { isValidNumber, RegisterKYC } from '../../services/preLoginServices'
import { RegisterWalletNew } from '../../services/registration'
import { noAnswer } from '../../shared/messages'
import type { Work } from '../../shared/steps'
import { useDraft } from '../../shared/useDraft'
import { useStep } from '../../shared/useStep'
import type { RegistrationFlowForm } from '../../store/registration'
import { openingOf } from './openingOf'
import { registration } from './pages'
import { GetRegistrationObject } from './registrationObject'

type Tools = Parameters<Work>[0]

/**
 * Submits the registration, then opens its wallet. After a lost response, asks the server whether the
 * number has a wallet.
 */
export function useWalletOpening(next: () => void) {
  const { run } = useStep()
  const { now, change } = useDraft(registration.draft)

  /** Opens the wallet of a submitted registration. */
  async function open(registrationID: string, { wait, tell }: Tools) {
    const opened = await openingOf(
      wait,
      () =>
        RegisterWalletNew({
          registrationID,
          password: EncryptData(now().password),
          IsCliqTCAgreed: '2',
          AddCliqService: '2',
          alias: '',
        }),
      now().wallet_number,
    )
    if (opened.outcome === 'done') return next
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
      // A response was lost before: the wallet may exist.
      if (now().registrationID) {
        const wallet = await wait(isValidNumber({ MSISDN: now().wallet_number }))
        if (wallet.outcome === 'done') return next
        if (wallet.outcome === 'unknown') return tell(noAnswer())
      }
      const created = await wait(RegisterKYC(GetRegistrationObject(answers)))
      if (created.outcome === 'unknown') return tell(noAnswer())
      if (created.outcome === 'refused')
        return tell({ icon: 'error', title: t('General.PleaseTryAgain'), text: created.message })
      const { referenceId } = created.data
      change({ registrationID: referenceId })
      return open(referenceId, tools)
    })
}
