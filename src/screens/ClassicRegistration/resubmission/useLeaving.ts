import { useContext } from 'react'
import { t } from '../../../i18n'
import { logOut } from '../../../session/logOut'
import { MessageContext } from '../../../shared/components/popups/MessageProvider'

/** The way out of a correction that is not sent yet. It ends the session, so the holder is asked first. */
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
