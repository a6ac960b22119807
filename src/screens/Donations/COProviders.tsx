import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { useAnswer } from '../../shared/useAnswer'
import { fetchCorporateProviders } from '../../store/cardSlices'
import { useAppDispatch } from '../../store/store'
import { DonationList } from './DonationList'
import type { DonationStackRoutes } from './routes'

/** The charities that the holder can give to. */
export function COProviders({ navigation }: ScreenProps<'COProviders', DonationStackRoutes>) {
  const dispatch = useAppDispatch()
  const providers = useAnswer([], () => dispatch(fetchCorporateProviders()))
  return (
    <DonationList
      title={t('CorporateFlow.EnterProviders')}
      answer={providers}
      onPress={(providerData) => navigation.navigate('COServices', { providerData })}
    />
  )
}
