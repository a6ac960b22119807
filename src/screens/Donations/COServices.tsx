import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { useAnswer } from '../../shared/useAnswer'
import { fetchCorporateServices } from '../../store/cardSlices'
import { DonationList } from './DonationList'
import type { DonationStackRoutes } from './routes'
import { titleOf } from './titleOf'

/** The kinds of donation that a charity takes. */
export function COServices({ navigation, route }: ScreenProps<'COServices', DonationStackRoutes>) {
  const { providerData } = route.params
  const { requestId: ProviderRQId } = providerData
  const services = useAnswer(fetchCorporateServices, { ProviderRQId })
  return (
    <DonationList
      title={titleOf(providerData) || t('CorporateFlow.Service')}
      answer={services}
      ground={providerData.providerColor}
      onPress={(ServiceData) => navigation.navigate('COPaymentForm', { ServiceData, providerData })}
    />
  )
}
