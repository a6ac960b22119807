import { t } from '../../i18n'
import { GetLimitProfilesConfig } from '../../services/limitProfiles'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { ScrollView } from '../../shared/components/pages/ScrollView'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { useAnswer } from '../../shared/useAnswer'
import { ProfileCards } from './ProfileCards'

/** Screen with nothing but the limit profiles. */
export default function ZUZContainers() {
  const profiles = useAnswer(GetLimitProfilesConfig)
  return (
    <BaseScreen>
      <TobNavBar title={t('ZUZLimitProfile.UpgradeProfileLimitTitle')} />
      <ScrollView contentContainerStyle={{ padding: 10 }}>
        <ProfileCards profiles={profiles} />
      </ScrollView>
    </BaseScreen>
  )
}
