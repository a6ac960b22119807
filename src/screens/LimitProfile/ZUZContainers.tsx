import { ScrollView } from 'react-native'
import { t } from '../../i18n'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { ProfileCards } from './ProfileCards'

/** The limit profiles alone. */
export default function ZUZContainers() {
  return (
    <BaseScreen>
      <TobNavBar title={t('ZUZLimitProfile.UpgradeProfileLimitTitle')} />
      <ScrollView contentContainerStyle={{ padding: 10 }}>
        <ProfileCards />
      </ScrollView>
    </BaseScreen>
  )
}
