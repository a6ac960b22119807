import { View } from 'react-native'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { AppColors } from '../../shared/colors'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { ServerDocument, useDocument } from '../../shared/components/content/ServerDocument'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { space } from '../../shared/theme'
import { useDraftPage } from '../../shared/useDraftPage'
import { classicRegistration } from './pages'
import type { ClassicStackRoutes } from './routes'

const wanted = { screenName: 'CSPDTermsAndConditions', screenType: '1=>TermsAndConditions' }

/** The terms of every wallet, to accept or decline. */
export function CSPDTermsAndConditions({
  navigation,
}: ScreenProps<'CSPDTermsAndConditions', ClassicStackRoutes>) {
  const { next } = useDraftPage(classicRegistration, 'CSPDTermsAndConditions')
  const document = useDocument(wanted)
  const title = t('profile.WalletTermsandConditons')
  return (
    <BaseScreen>
      <TobNavBar title={title} />
      <View style={{ flex: 1 }}>
        <ServerDocument of={document} title={title} />
      </View>
      <View style={{ flexDirection: 'row', gap: space.m, padding: space.xl }}>
        <View style={{ flex: 1 }}>
          <VQButton
            type="outline"
            width="100%"
            title={t('Registration.Decline')}
            style={{ borderColor: AppColors.errorRed }}
            titleStyle={{ color: AppColors.errorRed }}
            onPress={navigation.goBack}
          />
        </View>
        <View style={{ flex: 1 }}>
          <VQButton type="solid" width="100%" title={t('Registration.Accept')} onPress={next} />
        </View>
      </View>
    </BaseScreen>
  )
}
