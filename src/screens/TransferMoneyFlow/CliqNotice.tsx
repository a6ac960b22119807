import { useState } from 'react'
import { t } from '../../i18n'
import { MessagePopup } from '../../shared/components/popups/MessagePopup'
import { useAppSelector } from '../../store/store'
import { cliqStanding } from '../../utils/cliq'

/** Tells a wallet that has not joined CliQ by when it has to. */
export function CliqNotice() {
  const isDue = useAppSelector(
    ({ userSettings }) => cliqStanding(userSettings.UserSettings) === 'due',
  )
  const [isOpen, setOpen] = useState(isDue)
  return (
    <MessagePopup
      isModalVisible={isOpen}
      typepopupTaptopay="TransferMoney"
      iconType="error"
      headerTitle={t('cliqBeforeandafter.Attention')}
      hasButton
      toggleModal={() => setOpen(false)}
    />
  )
}
