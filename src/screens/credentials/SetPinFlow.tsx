import { useContext, useState } from 'react'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { isAccepted } from '../../services/bridge'
import { fillLoginLog } from '../../services/loginServices'
import { InitiateSetPINWithValidation } from '../../services/preLoginServices'
import { IdentityForm, type Identity } from '../../shared/components/IdentityForm'
import { MessageContext } from '../../shared/components/MessageProvider'
import { messageOf } from '../../shared/messages'
import { useStep } from '../../shared/useStep'
import { dayText } from '../../utils/dates'

/** The way to a new PIN begins with the identity; a right one has the server send a code. */
export default function SetPinFlow({
  navigation,
  route,
}: ScreenProps<'SetPinFlow' | 'SetPinFlowShared'>) {
  const { setMessage } = useContext(MessageContext)
  const { isBusy, run } = useStep()
  const { walletNumber = '' } = route.params ?? {}
  const [loginLog] = useState(fillLoginLog)

  const submit = ({ idNumber, dateOfBirth }: Identity) =>
    run(
      async ({ wait }) => {
        const identity = { BirthDate: dateOfBirth, IdValue: idNumber, MSISDN: walletNumber }
        const reply = await wait(InitiateSetPINWithValidation(identity, await loginLog))
        if (isAccepted(reply))
          return () =>
            navigation.navigate('SetPinOTPShared', {
              ...route.params,
              dateOfBirth,
              nationalDocumentNumber: idNumber,
            })
        setMessage(messageOf('error', t('Login.InvalidData'), t('Login.wrongData')))
      },
      { isQuiet: true },
    )

  return (
    <IdentityForm
      title={t('Login.ResetPINTitle')}
      heading={t('Login.VerifyWalletInfo')}
      idPlaceholder={t('Login.PlaceHolderNational')}
      lastDate={dayText(new Date())}
      button={t('General.Next')}
      onSubmit={submit}
      isBusy={isBusy}
    />
  )
}
