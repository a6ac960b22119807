import { View } from 'react-native'
import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import { settings } from '../../settings'
import { Strip } from '../../shared/components/content/Strip'
import { ScreenWidth } from '../../shared/screen'
import { space } from '../../shared/theme'
import { useAnswer } from '../../shared/useAnswer'
import { allCards, fetchCreditCards } from '../../store/cardSlices'
import { useAppSelector } from '../../store/store'
import { visibleTo, type ServiceName } from './serviceTable'
import { SectionTitle } from '../../shared/components/content/SectionTitle'
import { ServiceTile } from './ServiceTile'

const shownServices: ServiceName[] = [
  'creditCard',
  'western',
  'vouchers',
  'cash',
  'qr',
  'donations',
]

type Props = {
  navigation: Navigation
  asked: ServiceName | null
  onPress: (name: ServiceName) => void
}

export function ServicesBox({ navigation, asked, onPress }: Props) {
  const walletId = useAppSelector(({ userSettings }) => userSettings.UserSettings.walletId)
  // The credit card tile needs the list of cards to open them directly.
  useAnswer(fetchCreditCards, allCards)

  return (
    <View>
      <SectionTitle
        title={t('General.Services')}
        onViewAll={() => navigation.navigate('AllServices')}
      />
      <Strip gap={space.s}>
        {visibleTo(
          'home',
          walletId,
          settings.HiddenServicesWalletId,
        )(shownServices).map((name) => (
          <ServiceTile
            key={name}
            name={name}
            width={WIDTH}
            isBusy={asked === name}
            onPress={onPress}
          />
        ))}
      </Strip>
    </View>
  )
}

// Three tiles fit, and the edge of a fourth one shows that the row scrolls.
const WIDTH = (ScreenWidth - space.xl - 3 * space.s - space.l) / 3
