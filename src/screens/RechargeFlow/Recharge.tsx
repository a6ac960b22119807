import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { Segments } from '../../shared/components/choices/Segments'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import type { RechargeStackRoutes } from './routes'
import { TopUp } from './TopUp'
import { Zaziz079 } from './Zaziz079'

type Props = ScreenProps<'Recharge', RechargeStackRoutes>

/** Tops up lines of any operator, and sells internet bundles for Voza lines. */
export function Recharge({ navigation, route }: Props) {
  const initial = route.params?.selectedTabFromNavigation ?? 0
  return (
    <BaseScreen>
      <TobNavBar title={t('079offers.VozaServices')} />
      <Segments
        key={initial}
        initial={initial}
        tabs={[
          { title: t('RechargeFlow.Recharge'), content: <TopUp navigation={navigation} /> },
          { title: t('079offers.079offers'), content: <Zaziz079 navigation={navigation} /> },
        ]}
      />
    </BaseScreen>
  )
}
