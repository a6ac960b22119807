import { t } from '../../../i18n'
import type { ScreenProps } from '../../../navigation/routes'
import type { RequestRoutes } from '../routes'
import { CardPage } from './CardPage'

/** Tells applicants above the age limit that they can't get a credit card. */
export function MaximumAllowedAge({ navigation }: ScreenProps<'MaximumAllowedAge', RequestRoutes>) {
  const goHome = () => navigation.navigate('HomeScreen')
  return (
    <CardPage
      onBack={goHome}
      heading={t('CreditCards.Sorry')}
      text={t('CreditCards.MaximumAge')}
      button={t('CreditCards.Back')}
      onPress={goHome}
    />
  )
}
