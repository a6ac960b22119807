import { useContext } from 'react'
import { t } from '../../../i18n'
import { logOut } from '../../../session/logOut'
import { MessageContext } from '../../../shared/components/popups/MessageProvider'

/** Leaves a correction that is not submitted yet. Asks first, since leaving ends the session. */
export function useLeaving(leave: () => void = () => void logOut()) {
  const { confirm } = useContext(MessageContext)
  return () =>
    confirm({
      icon: 'waiting',
      title: t('Registration.LeaveCorrection'),
      text: t('Registration.LeaveCorrectionText'),
      button: t('Registration.Leave'),
      onPress: leave,
    })
}
