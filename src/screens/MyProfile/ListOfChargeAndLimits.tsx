import Earth from 'lucide/dist/esm/icons/earth.mjs'
import MapPin from 'lucide/dist/esm/icons/map-pin.mjs'
import ReceiptText from 'lucide/dist/esm/icons/receipt-text.mjs'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { ListItem } from '../../shared/components/lists/ListItem'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { ScrollView } from '../../shared/components/pages/ScrollView'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { useAppSelector } from '../../store/store'
import { MenuGroup } from './MenuGroup'

const names = {
  '1': 'ZUZLimitProfile.FirstProfile',
  '2': 'ZUZLimitProfile.SecondProfile',
  '3': 'ZUZLimitProfile.ThirdProfile',
  '4': 'ZUZLimitProfile.FourthProfile',
} as const

/** Menu of the lists with charges and limits of the holder's limit profile. */
export default function ListOfChargeAndLimits({
  navigation,
}: ScreenProps<'ListOfChargeAndLimits'>) {
  const level = useAppSelector(({ userSettings }) => userSettings.UserSettings.ProfileLevel)
  const name = names[level as keyof typeof names]
  return (
    <BaseScreen>
      <TobNavBar title={`${t('profile.ChargeLimits')} - ${name ? t(name) : ''}`} />
      <ScrollView>
        <MenuGroup>
          <ListItem
            icon={MapPin}
            title={t('profile.localTransaction')}
            onPress={() => navigation.navigate('ChargeAndLimitsLocal')}
          />
          <ListItem
            icon={Earth}
            title={t('profile.InternationalTransactoin')}
            onPress={() => navigation.navigate('ChargeAndLimitsInternational')}
          />
          <ListItem
            icon={ReceiptText}
            title={t('profile.Charges')}
            onPress={() => navigation.navigate('ChargeAndLimitsCharges')}
          />
        </MenuGroup>
      </ScrollView>
    </BaseScreen>
  )
}
