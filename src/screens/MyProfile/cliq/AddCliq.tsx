import { useState } from 'react'
import { t } from '../../../i18n'
import type { ScreenProps } from '../../../navigation/routes'
import { AddAlias } from '../../../services/aliases'
import { AnswerView } from '../../../shared/components/lists/AnswerView'
import { BaseScreen } from '../../../shared/components/pages/BaseScreen'
import { TobNavBar } from '../../../shared/components/pages/TobNavBar'
import { useAnswer } from '../../../shared/useAnswer'
import { fetchWalletAliases } from '../../../store/paymentSlices'
import { holderNow } from '../../../store/store'
import type { ProfileStackRoutes } from '../routes'
import { NewAlias } from './NewAlias'

/** Adds the missing alias of the wallet: a name or the mobile number. */
export default function AddCliq({ route }: ScreenProps<'AddCliq', ProfileStackRoutes>) {
  const aliases = useAnswer(fetchWalletAliases, undefined, { isListed: false })
  // Keep the first list. The list is reloaded after each attempt, which must not change the form.
  const [firstAliases, setFirstAliases] = useState(aliases.data)
  if (!firstAliases && aliases.data) setFirstAliases(aliases.data)
  if (!firstAliases)
    return (
      <BaseScreen>
        <TobNavBar title={t('profile.CliqServices')} />
        <AnswerView answer={aliases}>{() => null}</AnswerView>
      </BaseScreen>
    )

  const number = holderNow().walletId ?? ''
  const hasName = firstAliases[0]?.AliasType === 'Alias'
  return (
    <NewAlias
      title={t('profile.CliqServices')}
      heading={t('profile.CliqAccount')}
      text={t('profile.OverClick')}
      label={t('Registration.alias')}
      button={t('profile.Subscribe')}
      given={hasName ? { alias: `00962${number.slice(1)}`, shown: number } : undefined}
      save={(Alias) => AddAlias({ Alias, OTP: route.params.code })}
      success={(text) => ({ title: t('cards.Success'), text })}
    />
  )
}
