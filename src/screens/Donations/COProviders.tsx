import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { useAnswer } from '../../shared/useAnswer'
import { fetchCorporateProviders } from '../../store/cardSlices'
import { DonationList } from './DonationList'
import type { DonationStackRoutes } from './routes'

/** The charities that take donations. */
export function COProviders({ navigation }: ScreenProps<'COProviders', DonationStackRoutes>) {
  const providers = useAnswer(fetchCorporateProviders)
  return (
    <DonationList
      title={t('CorporateFlow.EnterProviders')}
      answer={providers}
      onPress={(providerData) => navigation.navigate('COServices', { providerData })}
    />
  )
}
