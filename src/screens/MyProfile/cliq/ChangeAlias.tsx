import { t } from '../../../i18n'
import type { ScreenProps } from '../../../navigation/routes'
import { ChangeAlias as changeAlias } from '../../../services/aliases'
import type { ProfileStackRoutes } from '../routes'
import { NewAlias } from './NewAlias'

/** Replaces the wallet's alias. */
export default function ChangeAlias({ route }: ScreenProps<'ChangeAlias', ProfileStackRoutes>) {
  const { code, data } = route.params
  return (
    <NewAlias
      title={t('profile.Cliq')}
      heading={t('profile.CliQTransfer')}
      label={t('profile.EditAlias')}
      button={t('TransactionHistory.save')}
      save={(Alias_New) => changeAlias({ Alias_New, Alias_Old: data.Alias, OTP: code })}
      success={(title) => ({ title, text: t('TransactionHistory.done') })}
    />
  )
}
