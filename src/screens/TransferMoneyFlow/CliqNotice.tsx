import { useState } from 'react'
import { t } from '../../i18n'
import { AppText } from '../../shared/components/content/AppText'
import { MessagePopup } from '../../shared/components/popups/MessagePopup'
import { useAppSelector } from '../../store/store'
import { cliqMembership } from '../../utils/cliq'

/** Tells holders who have not joined CliQ by which date they have to. */
export function CliqNotice() {
  const isDue = useAppSelector(
    ({ userSettings }) => cliqMembership(userSettings.UserSettings) === 'due',
  )
  const [isOpen, setOpen] = useState(isDue)
  return (
    <MessagePopup
      visible={isOpen}
      icon="error"
      title={t('cliqBeforeandafter.Attention')}
      text={
        <>
          {t('cliqBeforeandafter.ActiveAccountcliq')}{' '}
          <AppText bold>{t('cliqBeforeandafter.Sep15')}</AppText>{' '}
          {t('cliqBeforeandafter.continuesta')}
        </>
      }
      onClose={() => setOpen(false)}
    />
  )
}
