import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { settings } from '../../settings'
import { AppColors } from '../../shared/colors'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { ScrollView } from '../../shared/components/pages/ScrollView'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { space } from '../../shared/theme'
import { useAppSelector } from '../../store/store'
import { SectionTitle } from '../../shared/components/content/SectionTitle'
import { visibleTo, type ServiceName } from './serviceTable'
import { ServiceTile } from './ServiceTile'
import { useServices } from './useServices'

const rows: ServiceName[][] = [
  ['transfer', 'cash', 'lines'],
  ['vouchers', 'bills', 'donations'],
  ['western', 'qr', 'creditCard'],
  ['moneyRequests', 'payMeLinks'],
]

/** Lists all services. */
export default function AllServices({ navigation }: ScreenProps<'AllServices'>) {
  const walletId = useAppSelector(({ userSettings }) => userSettings.UserSettings.walletId)
  const { press, asked, popups } = useServices(navigation, 'all')
  const seen = visibleTo('all', walletId, settings.HiddenServicesWalletId)
  return (
    <BaseScreen>
      <TobNavBar title={t('General.AllServices')} />
      <ScrollView contentContainerStyle={styles.content}>
        <SectionTitle title={t('General.Services')} />
        {rows.map((names) => (
          <View key={names[0]} style={styles.row}>
            {seen(names).map((name) => (
              <ServiceTile
                key={name}
                name={name}
                width="31%"
                isBusy={asked === name}
                onPress={press}
              />
            ))}
          </View>
        ))}
      </ScrollView>
      {popups}
    </BaseScreen>
  )
}

const styles = StyleSheet.create({
  content: { paddingVertical: space.xl, backgroundColor: AppColors.white },
  row: {
    flexDirection: 'row',
    gap: '3.5%',
    paddingHorizontal: space.xl,
    marginBottom: space.m,
  },
})
